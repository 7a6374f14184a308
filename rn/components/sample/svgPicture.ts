/** A picture that a sample draws for itself. */
export const svgPicture = (svg: string) => ({ uri: `data:image/svg+xml,${encodeURIComponent(svg)}` })
