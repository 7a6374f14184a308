/** A count for a narrow place: from 10000 on in ten-thousands, cut to one decimal. */
export const formatNumber = (count: number) => (count < 10_000 ? String(count) : `${Math.floor(count / 1000) / 10}w`)
