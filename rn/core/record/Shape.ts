/**
 * Puts one value from outside right: the server's, a web page's, another page's. Answers nothing for what cannot be put
 * right, and the value itself where nothing is wrong.
 */
export type Shape<T> = (value: unknown) => T | undefined

/** What a shape lets through: `interface Company extends Shaped<typeof company> {}`. */
export type Shaped<S> = S extends Shape<infer T> ? T : never
