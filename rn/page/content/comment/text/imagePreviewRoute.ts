import { markedRun } from '@/page/content/comment/text/markedRun'

/** Opens the host's viewer on the first of these pictures, which are given as their record has them. */
export const imagePreviewRoute = (images: readonly object[]) =>
  `vornkelto://browser_images?images=${encodeURIComponent(JSON.stringify(images))}&selected=0`

/** Leads from a text to its pictures. Empty where there are none. */
export const picturesRun = (images: readonly object[] | undefined, cs: string, f?: number) =>
  images?.length
    ? ` ${markedRun({ cs, f, t: 14, v: encodeURIComponent(imagePreviewRoute(images)) }, '[预览] 查看图片')}`
    : ''
