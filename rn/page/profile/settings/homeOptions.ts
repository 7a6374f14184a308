import type { ImageSourcePropType } from 'react-native'
import { iconPictures } from '@/components/icon/iconPictures'

interface HomeOption {
  /** A text, never a number. */
  value: string
  label: string
  /** A mask of one colour. */
  pic: ImageSourcePropType
}

/** The tabs that the app can begin with. */
export const HOME_OPTION_META_MAP = {
  colleague_circle: { value: '700', label: '同事圈', pic: iconPictures.building },
  recommend_feed: { value: '701', label: '推荐', pic: iconPictures.like },
  network_circle: { value: '703', label: '人脉圈', pic: iconPictures['add-friend'] },
} satisfies Record<string, HomeOption>

export const DEFAULT_HOME_OPTIONS_FALLBACK: readonly HomeOption[] = Object.values(HOME_OPTION_META_MAP)

export const DEFAULT_HOME_UPDATED_EVENT = 'default_home_setting_updated'
