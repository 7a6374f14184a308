/*
 * Builds the page on which a member without a picture uploads one. The tiles in the form and the
 * button at the foot lead to the same edit, and both ask `hasPicture` about the card's record to
 * choose what they show. As soon as that record has a picture, the main button stops editing: it
 * pings and moves on through `handleSaveCallback`, while a smaller button below it offers another
 * choice.
 */
import { Button } from '@/components/button/Button'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { plainReq } from '@/core/config/routeFields'
import { ping_profile_event } from '@/core/tracking/ping'
import { appendParams } from '@/core/util/urls'
import { useTapOnce } from '@/core/util/useTapOnce'
import { CardRoot } from '@/page/profile/card/CardRoot'
import { AvatarTiles } from '@/page/profile/card/complete/AvatarTiles'
import type { GuidePage } from '@/page/profile/card/complete/GuidePage'
import { getProfileGuideCompletePage } from '@/page/profile/card/complete/getProfileGuideCompletePage'
import { handleEditAvatar } from '@/page/profile/card/complete/handleEditAvatar'
import { hasPicture } from '@/page/profile/card/form/FormAvatar'
import type { FormScope } from '@/page/profile/card/form/FormItem'
import { avatarFormItem } from '@/page/profile/card/form/personItems'

const pingV2EventNamePre = 'profile_guide_complete'

/**
 * The scope is spread first, so that this page's prefix wins over one that the scope may carry.
 */
const editAvatar = (scope: FormScope) =>
  handleEditAvatar({ ...scope, pingV2EventNamePre }, 'v9/Guide_Complete', pingV2EventNamePre)

const { Foot, Again, AgainText } = makeParts(tokens => ({
  Foot: view({ marginTop: 36, marginBottom: 20, paddingHorizontal: 20 }),
  Again: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    marginTop: 40,
    padding: 8,
  }),
  AgainText: text({ fontSize: 15, color: tokens['common-blue'] }),
}))

/** The host has stored the picture already: nothing is left to send. */
function finish({ context, handleSaveCallback }: GuidePage) {
  // No request goes out at this point, so `api_url` carries a fixed word where an address would
  // stand.
  ping_profile_event({
    req: context.req,
    scene: 'request',
    event: 'click',
    key: 'next_btn',
    value: 'ok',
    extra: { api_url: 'fake_only_no_avatar', page_url: appendParams('vornkelto://rct', plainReq(context.req)) },
    event_name: 'profile_business_avatar_upload',
  })
  // Called without `res`, which in the terms of `GuidePage` means that nothing was sent.
  handleSaveCallback()
}

function AvatarFoot({ page }: { page: GuidePage }) {
  const { tokens } = useTheme()
  const { props, context } = page
  const isThere = hasPicture(props.userInfo)
  // `page.props` has no context of its own, and a form scope needs one, so the two halves are
  // joined here.
  const edit = () => editAvatar({ ...props, context })
  // One button with two jobs: with a picture it finishes, without one it opens the edit. Its label
  // hangs on the same flag, so the two have to change together.
  const press = useTapOnce(() => (isThere ? finish(page) : edit()))
  // Made at each render although its button shows only with a picture: a hook may not stand under
  // a condition.
  const chooseAgain = useTapOnce(edit)
  return (
    <Foot>
      <Button type="button_xl_block_blue_round" style={{ borderRadius: 6 }} onClick={press}>
        {isThere ? '完成' : '上传头像 提升访客量'}
      </Button>
      {isThere ? (
        <Again activeOpacity={0.6} onPress={chooseAgain}>
          <AgainText>重新选择</AgainText>
          <IconPicture kind="right" size={10} color={tokens['common-blue']} />
        </Again>
      ) : null}
    </Foot>
  )
}

/** For who lacks the picture alone. */
const AvatarStep = CardRoot(
  getProfileGuideCompletePage({
    pageConfig: { title: '上传真实头像', subTitle: '让大家更容易认出你' },
    pingPage: 'v9/Guide_Complete',
    pingV2EventNamePre,
    forms: [{ ...avatarFormItem(), render: scope => <AvatarTiles scope={scope} onChange={() => editAvatar(scope)} /> }],
    // This option and the next belong together: the flag says yes in every context, and the foot
    // receives the whole `GuidePage`, because `finish` needs its callback and the edit needs its
    // props and context.
    isRenderCustomButton: () => true,
    renderCustomButton: page => <AvatarFoot page={page} />,
    isHideTitleRightButton: () => true,
  }),
)
export default AvatarStep
