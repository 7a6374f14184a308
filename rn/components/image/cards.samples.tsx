/*
 * Gathers the samples of the entry cards and of the light blur. One pair of entries feeds both the
 * row of small cards and the column beside the wide card, so the same content can be compared in
 * both layouts. Presses do nothing.
 */
import { EntryCard } from '@/components/image/EntryCard'
import { UploadStatusIcons } from '@/components/image/inlinePictures'
import { LightBlur } from '@/components/image/LightBlur'
import { WideEntryCard } from '@/components/image/WideEntryCard'
import { EntryCardColumn } from '@/components/layout/EntryCardColumn'
import { OneLine } from '@/components/layout/OneLine'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'

const { Plain } = makeParts(tokens => ({
  Plain: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
}))

/**
 * The icons are addresses, while the cards take an image source, hence the wrapping.
 */
const uploaded = { uri: UploadStatusIcons.SUCCESS_ICON }
const uploading = { uri: UploadStatusIcons.UPLOAD_ICON }
const onPress = () => {}
/**
 * The text also serves as the React key in the row, so no two entries may share one.
 */
const entries = [
  { source: uploaded, text: '已完成', onPress },
  { source: uploading, text: '发布职位', onPress },
]

/**
 * The wide card and the column get the same width of 160, which leaves their heights to compare.
 * The blur stands over the same words twice: isBlur is false unless given, so the second shows
 * them plain.
 */
const samples: Samples[] = [
  {
    name: 'EntryCard',
    states: {
      一排入口: (
        <OneLine style={{ justifyContent: 'space-around' }}>
          {entries.map(entry => (
            <EntryCard key={entry.text} {...entry} />
          ))}
        </OneLine>
      ),
    },
  },
  {
    name: 'WideEntryCard',
    states: {
      和两个小的并排: (
        <OneLine style={{ gap: 8 }}>
          <WideEntryCard source={uploading} text="发布职位" width={160} onPress={onPress} />
          <EntryCardColumn params={entries} width={160} />
        </OneLine>
      ),
    },
  },
  {
    name: 'LightBlur',
    states: {
      '遮住、不遮': (
        <OneLine style={{ gap: 24 }}>
          <LightBlur isBlur>
            <Plain>云杉科技产品总监</Plain>
          </LightBlur>
          <LightBlur>
            <Plain>云杉科技产品总监</Plain>
          </LightBlur>
        </OneLine>
      ),
    },
  },
]
export default samples
