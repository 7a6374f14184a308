/** Above a hundred thousand a count is given in ten thousands. */
export const formatCountW = (count: number) => (count > 100_000 ? `${(count / 10_000).toFixed(1)}w` : String(count))
