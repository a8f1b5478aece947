// Written by tools/bindings.ts
