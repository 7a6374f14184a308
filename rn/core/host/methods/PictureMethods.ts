import type { Json } from '@/core/host/Json'

interface PickedImage {
  /** The local path. */
  pic: string
}

interface UploadedImage {
  /** Missing when it failed. */
  pic_id?: string
  error_msg?: string
}

/** Both modules have these: the feed module for comments, the main one for everything else. */
export interface UploadMethods {
  /** An empty text when nothing was picked. */
  pickImage: (react_id: string, answer: (images: Json<PickedImage[]>) => void) => void
  pickImage2: (
    react_id: string,
    options: Json<{ select_count?: number }>,
    answer: (images: Json<PickedImage[]>) => void,
  ) => void
  uploadImage: (path: string, answer: (image: Json<UploadedImage>) => void) => void
  uploadImage2: (options: Json<{ fpath: string }>, answer: (image: Json<UploadedImage>) => void) => void
}

export interface PictureMethods extends UploadMethods {
  /** Tells the member of the outcome by the given texts, then answers. */
  save_image: (image: Json<{ imageUrl: string; successToast: string; failToast: string }>, done: () => void) => void
  /** Draws a mounted view into a JPEG file, and answers its path; an empty text when it could not. */
  captureView: (node: number, options: Json<{ quality: number }>, answer: (path: string) => void) => void
  /** Answers a PNG picture as Base64 text. */
  generateQrCode: (text: string, empty: '', answer: (png: string) => void) => void
}
