/*
 * Lets the member choose several intentions and saves them. The page loads the list through a
 * record and hands it to IntentionChoice, which keeps the choice locally until the button sends
 * it. There are two ways out: the close icon leaves without saving, and a successful save goes
 * back with a message.
 */
import { xor } from 'es-toolkit'
import { useState } from 'react'
import { NAVI_BAR_V6_LEFT_CLOSE_ICON_URL } from '@/components/bar/barPictures'
import { getV6LeftButtonWithIconUrl } from '@/components/bar/roundBarButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { IntentionItem } from '@/page/network/guide/IntentionItem'
import { getIntentions, type Intention, saveIntentions } from '@/page/network/guide/intentions'

const { Content, Title, Subtitle, Actions } = makeParts(tokens => ({
  Content: scrollView({ flex: 1, paddingHorizontal: 16, paddingBottom: 16 }),
  Title: text({ marginTop: 12, fontSize: 24, lineHeight: 34, fontWeight: '600', color: tokens['common-primary'] }),
  Subtitle: text({ marginTop: 4, marginBottom: 20, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Actions: view({ paddingHorizontal: 16, paddingTop: 12, paddingBottom: getSafeBottomMargin() }),
}))

/**
 * Lets the page's own background show behind the title bar.
 */
const seeThrough = { backgroundColor: 'transparent' }

/** Asks the member what the network is to bring. */
export default function ContactIntentionPage() {
  const { react_id } = usePageContext()
  const intentions = useRecord({ fetcher: getIntentions })
  // The click is recorded before the page goes, and useTapOnce guards against a hasty second tap.
  const close = useTapOnce(() => {
    ping({ event_name: 'contact_intention.main.main.click', click_type: 'close' })
    goBack(react_id)
  })
  return (
    <Page
      CustomTitleBar={
        <TitleBar
          style={seeThrough}
          leftComponent={getV6LeftButtonWithIconUrl({ icon: NAVI_BAR_V6_LEFT_CLOSE_ICON_URL, onPress: close })}
        />
      }
    >
      <RecordLoader record={intentions}>{list => <IntentionChoice intentions={list} />}</RecordLoader>
    </Page>
  )
}

/**
 * A component of its own, because the state below takes its first value from the list and so may
 * only be created once the list is there.
 */
function IntentionChoice({ intentions }: { intentions: readonly Intention[] }) {
  const { react_id } = usePageContext()
  // Starts with what the server marks as selected and holds types only. Later changes of the
  // intentions prop do not reset it.
  const [chosen, choose] = useState(() => intentions.filter(({ selected }) => selected).map(({ type }) => type))
  // xor adds a type that is missing and removes one that is there: a, b with b gives a, and with c
  // gives a, b, c. The updater form works on the latest choice, so quick taps do not overwrite
  // each other.
  const toggle = (type: string) => choose(known => xor(known, [type]))
  // goBack waits for the save: if that fails, the page stays and the choice is kept. The button is
  // disabled for an empty choice, so it cannot send one.
  const { isSending, send } = useSending(async () => {
    await saveIntentions(chosen)
    goBack(react_id, 0, '已为你调整推荐')
  })
  return (
    <>
      <Content>
        <Title>你想在人脉里得到什么？</Title>
        <Subtitle>可以多选，我们会推荐更合适的人</Subtitle>
        {intentions.map(intention => (
          <IntentionItem
            key={intention.type}
            intention={intention}
            isActive={chosen.includes(intention.type)}
            onPress={() => toggle(intention.type)}
          />
        ))}
      </Content>
      <Actions>
        <Button type="button_xl_block_blue_round" disabled={chosen.length === 0} sending={isSending} onClick={send}>
          选好了
        </Button>
      </Actions>
    </>
  )
}
