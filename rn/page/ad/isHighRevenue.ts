/**
 * True for whole numbers above zero; numeric strings, fractions and NaN give false.
 */
export const isHighRevenue = (value: unknown) => typeof value === 'number' && Number.isInteger(value) && value > 0
