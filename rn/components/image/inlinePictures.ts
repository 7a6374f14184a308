/*
 * Gathers small pictures as address strings that can go straight into an image's `uri`. The upload
 * states and the thumb are read from a JSON file as they are, while the number pictures are
 * imported images that are turned into addresses first. That happens once, when the module loads,
 * so the tables are plain data afterwards.
 */
import type { ImageSourcePropType } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'
import inline from '@/resource/kit/inline.json'
import lit1 from '@/resource/kit/number/lit1.png'
import lit2 from '@/resource/kit/number/lit2.png'
import lit3 from '@/resource/kit/number/lit3.png'
import lit4 from '@/resource/kit/number/lit4.png'
import lit5 from '@/resource/kit/number/lit5.png'
import lit6 from '@/resource/kit/number/lit6.png'
import lit7 from '@/resource/kit/number/lit7.png'
import lit8 from '@/resource/kit/number/lit8.png'
import plain1 from '@/resource/kit/number/plain1.png'
import plain2 from '@/resource/kit/number/plain2.png'
import plain3 from '@/resource/kit/number/plain3.png'
import plain4 from '@/resource/kit/number/plain4.png'
import plain5 from '@/resource/kit/number/plain5.png'
import plain6 from '@/resource/kit/number/plain6.png'
import plain7 from '@/resource/kit/number/plain7.png'
import plain8 from '@/resource/kit/number/plain8.png'

const addressOf = (url: ImageSourcePropType) => getResourceUri({ url })
/**
 * The order is fixed: plain at index 0, lit at index 1. `as const` keeps the type a tuple of two,
 * so that reading a third entry is a type error.
 */
const pair = (plain: ImageSourcePropType, lit: ImageSourcePropType) => [addressOf(plain), addressOf(lit)] as const

/** How an upload stands. */
export const UploadStatusIcons = {
  ERR_ICON: inline.uploadFailed,
  UPLOAD_ICON: inline.uploading,
  SUCCESS_ICON: inline.uploaded,
}

/**
 * Unlike the upload icons, the address sits one level down, under `image`.
 */
export const LikeIconImage = { image: inline.thumb }

/** The numbers 1 to 8: each plain and lit. */
export const IndexedImageMap = {
  1: pair(plain1, lit1),
  2: pair(plain2, lit2),
  3: pair(plain3, lit3),
  4: pair(plain4, lit4),
  5: pair(plain5, lit5),
  6: pair(plain6, lit6),
  7: pair(plain7, lit7),
  8: pair(plain8, lit8),
}
