/*
 * Lets members edit the avatar, nickname, introduction and labels shown with their anonymous
 * posts. The store loads the profile and the rows draw from it. The introduction is edited in a
 * sheet on this page; avatar and nickname are handed to functions from elsewhere, and a picked
 * picture returns through avatarPicked. A label row first fetches what can be chosen and then
 * opens the chooser for its kind, work or education.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { ScrollView } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { InputRow } from '@/components/input/InputRow'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { Page } from '@/components/page/Page'
import { useAskedInFront } from '@/core/events/useAskedInFront'
import { useSending } from '@/core/form/useSending'
import { ListRequests } from '@/core/list/ListRequests'
import { toast } from '@/core/message/toast'
import { openSchema } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CommunityIdentityEditStore } from '@/page/content/anonymous/identity/CommunityIdentityEditStore'
import { ExpChooser } from '@/page/content/anonymous/identity/ExpChooser'
import type { ExpKind } from '@/page/content/anonymous/identity/saveIdentity'
import { avatarPicked } from '@/page/content/gossip/avatarPicked'
import { editGossipUniqName, updateAvatar } from '@/page/content/gossip/open/gossipNickname'
import { expLabel, type IdentityExpItem } from '@/page/record/gossip/IdentityExpItem'

/**
 * Two labels A and B are shown as 'A、B'.
 */
const _getExpLabel = (labels: readonly IdentityExpItem[]) => labels.map(expLabel).join('、')

/**
 * Sending an empty text is allowed, so that an introduction can be taken away again.
 */
const introSettings = { title: '简介', placeholder: '用一句话介绍这个身份', maxLength: 50, emptySubmitEnable: true }

/**
 * At most four labels for work but one for education, looked up by the kind of the open chooser.
 */
const selectionNumberLimit = { work: 4, edu: 1 }

interface Props {
  /** One of its own, unless whoever draws the page gives it. */
  pageStore?: CommunityIdentityEditStore
}

/** What members show of themselves beside what they write anonymously. */
const CommunityIdentityEditScreen = observer(function CommunityIdentityEditScreen({ pageStore }: Props) {
  const { react_id, auth_info } = usePageContext()
  // A store that is handed in counts only at the first draw; a different one given later is not
  // taken up.
  const [store] = useState(() => pageStore ?? new CommunityIdentityEditStore())
  // Holds both whether the chooser is open and for which kind; undefined means closed.
  const [expModalType, setExpModalType] = useState<ExpKind>()
  // Kept in state so that all requests for labels go through one instance over redraws.
  const [choosers] = useState(() => new ListRequests())
  const [isIntroOpen, setIntroOpen] = useState(false)
  const { communityInfo, loaderStatus, loaderErrorMsg } = store
  // Before the profile has come there is no communityInfo, and the empty object lets both statuses
  // be undefined.
  const { nickname_status: nickname, avatar_status: avatar } = communityInfo ?? {}

  useEffect(() => {
    // The uid is set before the profile is asked for, and a change of uid runs both again. The
    // effect hands back what listen returns as its cleanup.
    store.setTargetUid(auth_info.u ?? '')
    store.getProfile()
    return store.listen()
  }, [store, auth_info.u])
  // The picture is picked outside this component, so its url arrives as an event and is uploaded
  // from here.
  useAskedInFront(avatarPicked, ({ url }) => store.uploadAvatar(url))

  // The chooser opens only after its list has been fetched. If the store reports no labels, a
  // toast appears and expModalType stays as it was.
  const openChooser = useTapOnce((kind: ExpKind) =>
    choosers.first(
      () => store.getSelectionList(kind),
      hasLabels => (hasLabels ? setExpModalType(kind) : toast('加载失败，请稍后重试')),
    ),
  )
  // What was refused stays in the sheet.
  const { send: saveIntro } = useSending(async (introduction: string) => {
    // Trimmed first, so a text of nothing but blanks is saved as an empty introduction. The sheet
    // closes only on a truthy result.
    if (await store.uploadIntro(introduction.trim())) setIntroOpen(false)
  })
  const handleGoToProfile = () => {
    // The chooser is closed before the profile opens, so it does not lie over this page when the
    // member comes back. Without a schema it just closes.
    setExpModalType(undefined)
    if (store.profileUrlSchema) openSchema(react_id, store.profileUrlSchema)
  }
  // The row shows shownLabels(kind), the same list that the chooser later gets as already
  // selected, so the two agree when it opens.
  const labelRow = (title: string, kind: ExpKind) => (
    <InputRow
      title={title}
      value={_getExpLabel(store.shownLabels(kind))}
      valueHint="选择展示的标签"
      onPress={() => openChooser(kind)}
    />
  )
  return (
    <Page
      pageTitle="编辑社区身份"
      loaderStatus={loaderStatus}
      loaderErrorTitle={loaderErrorMsg}
      onErrorClick={store.getProfile}
    >
      <ScrollView>
        <InputRow
          title="头像"
          value={<Avatar uri={avatar?.avatar_url} size={40} shape="round" style={atEnd} />}
          onPress={() => updateAvatar(avatar)}
        />
        <InputRow
          title="昵称"
          value={nickname?.nickname && `${nickname.nickname}${nickname.status === 2 ? '（审核中）' : ''}`}
          valueHint="设置昵称"
          onPress={() => editGossipUniqName({ nickname }, { fr: 1 })}
        />
        <InputRow
          title="简介"
          value={communityInfo?.introduction}
          valueHint={introSettings.placeholder}
          onPress={() => setIntroOpen(true)}
        />
        {labelRow('职业标签', 'work')}
        {labelRow('教育标签', 'edu')}
      </ScrollView>
      <OneLineInputSheet
        visible={isIntroOpen}
        settings={introSettings}
        defaultValue={communityInfo?.introduction}
        onSave={saveIntro}
        onClose={() => setIntroOpen(false)}
      />
      {expModalType ? (
        <ExpChooser
          key={expModalType}
          type={expModalType}
          selectionList={expModalType === 'work' ? store.workExpSelectionList : store.eduExpSelectionList}
          seletedList={store.shownLabels(expModalType)}
          selectionNumberLimit={selectionNumberLimit[expModalType]}
          handleGoToProfile={handleGoToProfile}
          onSave={expModalType === 'work' ? store.updateWorkExp : store.updateEduExp}
          onClose={() => setExpModalType(undefined)}
        />
      ) : null}
    </Page>
  )
})

/**
 * Stands below the component that uses it, which works because it is read only when the page is
 * drawn, after the module has run. Being one constant, it is the same object at each redraw.
 */
const atEnd = { alignSelf: 'flex-end' } as const

export default CommunityIdentityEditScreen
