import type { ImageSourcePropType } from 'react-native'
import { getResourceUri } from '@/core/share/getResourceUri'

interface ContactOptions {
  /** It was chosen in the dialog of the bar. */
  isBtmExp?: boolean
}

export interface ContactWay {
  text: string
  subText: string
  icon: ImageSourcePropType
  run: (options?: ContactOptions) => void
  copyValue?: string
  /** What is copied, for the records. */
  copyType?: string
}

/** The ways as the host's list and the dialog of the bar take them: each field in a list of its own. */
export interface ContactWayData {
  items: string[]
  callbacks: ContactWay['run'][]
  icons: string[]
  subText: string[]
}

export const contactWayData = (ways: readonly ContactWay[]): ContactWayData => ({
  items: ways.map(({ text }) => text),
  callbacks: ways.map(({ run }) => run),
  icons: ways.map(({ icon }) => getResourceUri({ url: icon })),
  subText: ways.map(({ subText }) => subText),
})
