/*
 * Lets a recruiter paste a link to a position and go on to the publish form with it. The pasted
 * text is held here, because the field in `ImportPositionContent` edits it and the button below
 * reads it. A press looks for a link in the text: if there is one the form opens with it,
 * otherwise a toast says what is missing. Once positions have changed the field is emptied.
 */
import { useState } from 'react'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { ParagraphModal } from '@/components/overlay/ParagraphModal'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { ifIphoneX } from '@/core/device/screen'
import { useBroadcast } from '@/core/events/useBroadcast'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { findPositionLink } from '@/page/recruit/import/findPositionLink'
import { ImportPositionContent } from '@/page/recruit/import/ImportPositionContent'
import { openPublishJobForm } from '@/page/recruit/openPublishJobForm'
import { positionsChanged } from '@/page/recruit/positionsChanged'

const { Foot } = makeParts(() => ({
  Foot: view({ paddingTop: 8, paddingHorizontal: 24, paddingBottom: ifIphoneX(34, 16) }),
}))

const guide = [
  '1. 打开招聘平台，进入一个正在招聘的职位。',
  '2. 点击分享，选择“复制链接”。',
  '3. 回到这里粘贴链接，点击“下一步”，核对自动填好的内容后发布。',
]

/** A position that is offered elsewhere is published here by its link. */
export default function ImportPosition() {
  const page = usePageContext()
  const { isDark, tokens } = useTheme()
  const [text, setText] = useState('')
  const [isGuideOpen, setGuideOpen] = useState(false)
  // The same one is not to be published twice.
  useBroadcast(positionsChanged, () => setText(''))

  const goOn = () => {
    // The text may be a whole sentence with a link in it; just the first link is taken, and the
    // text in the field stays as it was pasted.
    const link = findPositionLink(text)
    // Encoded as a whole, so that the `?`, `&` and `#` of the link stay part of this one value and
    // do not end it early.
    if (link) openPublishJobForm(page, 'publish_v2', { importUrl: encodeURIComponent(link) })
    else toast(text.trim() ? '没有识别到职位链接，请重新粘贴' : '请先粘贴职位链接')
  }
  return (
    <Page showTitleBar={false}>
      <AngleGradient colors={isDark ? [tokens['bg-page'], tokens['bg-page']] : light} locations={stops} style={fill}>
        <TitleBar title="" style={{ backgroundColor: 'transparent' }} />
        <ImportPositionContent text={text} onPressViewDetails={() => setGuideOpen(true)} onChangeText={setText} />
        <Foot>
          <Button type="button_xl_block_blue_round" onClick={goOn}>
            下一步
          </Button>
        </Foot>
      </AngleGradient>
      <ParagraphModal
        visible={isGuideOpen}
        title="如何复制链接"
        content={guide}
        onPressClose={() => setGuideOpen(false)}
      />
    </Page>
  )
}

/**
 * Two colours for the two stops below. The dark theme passes the same colour twice, which gives a
 * plain ground without a second layout.
 */
const light = ['#EEF1FF', '#F4F5FA']
const stops = [0.82, 0.96]
const fill = { flex: 1 }
