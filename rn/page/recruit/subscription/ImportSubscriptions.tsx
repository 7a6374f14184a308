/*
 * Shows a card with one button that asks the server to take over the older subscriptions. Once
 * that request has succeeded, the card first tells its parent through `onImported` and then
 * broadcasts `subscriptionEdited` for other listeners.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { subscriptionEdited } from '@/page/recruit/recruiterBroadcasts'
import { serverPaths } from '@/page/recruit/serverPaths'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

interface Props {
  onImported: () => void
}

const { Card, Lines, Title, Words } = makeParts(tokens => ({
  Card: view({ gap: 12, marginBottom: 12, padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Lines: view({ gap: 4 }),
  Title: text({ fontSize: 16, fontWeight: '500', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Offers to take over the subscriptions of the older kind. */
export function ImportSubscriptions({ onImported }: Props) {
  const { isSending, send } = useSending(async () => {
    // Both calls below wait for this request: if it rejects they are skipped, so neither the
    // parent nor the listeners hear of an import that did not happen. It is sent with
    // `outlivesPage` because the import is a change on the server and not merely something to show
    // here.
    await workbenchGet(serverPaths.importSubscriptions, {}, { outlivesPage: true })
    onImported()
    subscriptionEdited.send({})
  })
  return (
    <Card>
      <Lines>
        <Title>订阅服务全面升级</Title>
        <Words>为企业级会员提供更高效的招聘工作台</Words>
      </Lines>
      <Button type="button_m_block_blue_round" sending={isSending} onClick={send}>
        导入订阅
      </Button>
    </Card>
  )
}
