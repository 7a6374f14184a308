/*
 * Holds the declaration as local state, begun from the route's `info`, until the author confirms
 * it. Choosing a chip changes only that state and the hint above the chips. Confirming lays the
 * choice over the other settings, tells the editor, lets publishing go on and closes the sheet.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { readRoute } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { asItCame } from '@/core/record/values'
import { useTapOnce } from '@/core/util/useTapOnce'
import { DeclarationChoice } from '@/page/content/publish/setting/DeclarationChoice'
import { PublishSheet } from '@/page/content/publish/setting/PublishSheet'
import {
  getInitialPubDeclaration,
  isPubDeclarationSelected,
  PUB_DECLARATION_OPTIONS,
  shouldShowPubDeclaration,
} from '@/page/content/publish/setting/pubDeclaration'
import {
  buildPubSettingPayload,
  parseInfoToPubSetting,
  sendPubDeclarationInterceptContinue,
  sendPubSettingChanged,
} from '@/page/content/publish/setting/pubSetting'

const route = record({ info: asItCame<unknown>() })

const { Hint, Foot } = makeParts(tokens => ({
  Hint: text({ marginBottom: 16, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Foot: view({ marginTop: 24 }),
}))

/** Asks for the declaration that a post still lacks. With it the editor goes on publishing. */
export default function PubDeclarationPage() {
  const { req } = usePageContext()
  const sheet = useSheetPage()
  // Read once, on the first render, so a later render can't replace the settings into which the
  // choice is merged.
  const [info] = useState(() => parseInfoToPubSetting(readRoute(req, route).info))
  // `true` keeps an undeclared 0 as it is instead of turning it into 5, so no chip is lit and the
  // button stays disabled until the author chooses.
  const [pub_declaration, choose] = useState(() => getInitialPubDeclaration(info.pub_declaration, true))

  const desc = PUB_DECLARATION_OPTIONS.find(({ id }) => id === pub_declaration)?.label

  // The settings go first, so that the declaration is on its way to the editor before the word to
  // continue.
  const publish = useTapOnce(() => {
    sendPubSettingChanged(buildPubSettingPayload(info, { pub_declaration }))
    sendPubDeclarationInterceptContinue()
    sheet.onClose()
  })
  return (
    <PublishSheet title="选择创作声明" {...sheet}>
      <Hint>{shouldShowPubDeclaration({ desc }) ? `读者会看到「${desc}」` : '发布前，请说明内容的来源'}</Hint>
      <DeclarationChoice value={pub_declaration} onChange={choose} />
      <Foot>
        <Button
          type="button_xl_block_blue_round"
          disabled={!isPubDeclarationSelected(pub_declaration)}
          onClick={publish}
        >
          继续发布
        </Button>
      </Foot>
    </PublishSheet>
  )
}
