/*
 * Turns an SVG string into a promised PNG buffer with a palette.
 */
import sharp from 'sharp'

export const render = svg => sharp(Buffer.from(svg)).png({ palette: true, compressionLevel: 9 }).toBuffer()
