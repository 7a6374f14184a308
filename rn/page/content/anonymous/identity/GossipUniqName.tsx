/*
 * Shows the member's anonymous identity and links to their community page and the labels on show.
 * The identity is loaded as a record and handed to the panel; when the avatar or nickname is
 * announced as changed, it is loaded again instead of being patched here. A picture picked
 * elsewhere is saved from this page. A member without a nickname gets the explaining dialog, which
 * the page opens through the panel's ref.
 */
import { useEffect, useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { InputRow } from '@/components/input/InputRow'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useAskedInFront } from '@/core/events/useAskedInFront'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { CommunityIdentityPanel, type PanelHandle } from '@/page/content/anonymous/identity/CommunityIdentityPanel'
import { avatarChanged, nicknameChanged } from '@/page/content/anonymous/identity/identityEvents'
import { saveAvatar } from '@/page/content/anonymous/identity/saveIdentity'
import { avatarPicked } from '@/page/content/gossip/avatarPicked'
import { getIdentifyInfo } from '@/page/content/gossip/identityApi'

const { Tip } = makeParts(tokens => ({
  Tip: text({
    paddingVertical: 10,
    paddingHorizontal: 16,
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
}))

/** Under which name and picture the member writes anonymously. */
export default function GossipUniqName() {
  const { react_id } = usePageContext()
  const identity = useRecord({ fetcher: getIdentifyInfo })
  // Kept for as long as the page is mounted. The panel turns it off when the member goes to edit
  // the nickname.
  const [showTip, setShowTip] = useState(true)
  const panel = useRef<PanelHandle>(null)
  useBroadcast(avatarChanged, identity.retry)
  useBroadcast(nicknameChanged, identity.retry)
  // The result is not used to redraw: the new picture shows once the identity is loaded again.
  useAskedInFront(avatarPicked, ({ url }) => saveAvatar(url))

  const info = identity.data?.gossip_info
  // False while nothing is loaded, so the dialog does not flash up early. Once loaded, a missing
  // nickname and an empty one both count as nameless.
  const isNameless = Boolean(info) && !info?.nickname?.nickname
  // Depends on the boolean alone, so a reload that still finds no nickname does not open the
  // dialog again. React sets refs before it runs effects, so a panel drawn together with the
  // loaded data can already be reached.
  useEffect(() => {
    if (isNameless) panel.current?.showUniqNameGuide()
  }, [isNameless])

  const open = (screen: string) => openSchemaThrottle(react_id, screenRoute(screen))
  return (
    <Page pageTitle="我的社区身份">
      <RecordLoader record={identity}>
        {({ gossip_info }) => (
          <ScrollView>
            {showTip ? <Tip>匿名发帖和评论时，大家看到的是下面的昵称和头像</Tip> : null}
            <CommunityIdentityPanel ref={panel} gossip_info={gossip_info} set_show_tip={setShowTip} />
            <InputRow title="我的社区主页" valueHint="" onPress={() => open('GossipProfile')} />
            <InputRow title="展示的标签" valueHint="" onPress={() => open('CommunityIdentityEditScreen')} />
          </ScrollView>
        )}
      </RecordLoader>
    </Page>
  )
}
