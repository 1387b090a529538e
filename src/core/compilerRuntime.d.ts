import 'react/compiler-runtime';

declare module 'react/compiler-runtime' {
  export function c(size: number): unknown[];
}
