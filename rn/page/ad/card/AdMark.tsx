import type { ComponentProps } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part } from '@/components/parts/Part'
import { LabelTag } from '@/components/tag/LabelTag'

const Label = (props: Pick<ComponentProps<typeof LabelTag>, 'style'>) => (
  <LabelTag {...props} label="广告" color="#FFFFFF" backgroundColor="rgba(0, 0, 0, 0.6)" />
)

/** Over the lower left corner of an ad's picture: what it is. */
export const { AdMark } = makeParts(() => ({ AdMark: part(Label, { position: 'absolute', left: 8, bottom: 8 }) }))
