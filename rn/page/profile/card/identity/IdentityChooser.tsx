import dayjs from 'dayjs'
import { useEffect } from 'react'
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { readRoute } from '@/core/config/routeFields'
import { isStudent } from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { isSameId } from '@/core/util/isSameId'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { BusinessCard } from '@/page/person/card/complete_business_card'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'
import { ChangeButton } from '@/page/profile/card/identity/ChangeButton'
import {
  type Candidate,
  candidatesOf,
  endsTooEarly,
  identityOf,
  isOngoing,
} from '@/page/profile/card/identity/currentExperiences'
import { ExperienceRow } from '@/page/profile/card/identity/ExperienceRow'
import type { IdentityAnswers } from '@/page/profile/card/identity/identityAnswers'
import { saveJobEnd } from '@/page/profile/card/identity/saveJobEnd'
import { useAfterModal } from '@/page/profile/card/identity/useAfterModal'
import { useOwnRecord } from '@/page/profile/card/identity/useOwnRecord'
import { showExpDateYearMonthPicker } from '@/page/profile/edit/datePickers'

interface Props extends IdentityAnswers {
  visible: boolean
  /** As it is being edited. */
  card: BusinessCard
  onClose: () => void
  /** The end of a job is on its way to the server: the list comes back. */
  onReturn: () => void
}

const { List, Nothing, Foot, AddBox } = makeParts(tokens => ({
  List: scrollView({ flexGrow: 0 }),
  Nothing: text({ paddingVertical: 40, fontSize: 14, textAlign: 'center', color: tokens['common-tertiary'] }),
  Foot: view({ flexDirection: 'row', paddingTop: 12, paddingHorizontal: 16, gap: 12 }),
  AddBox: view({ flex: 1 }),
}))

const route = record({ from: words })

/** The member's jobs and studies, of which one is the identity on the card. */
export function IdentityChooser({ visible, card, onClose, onReturn, onConfirm, onCancel }: Props) {
  const page = usePageContext()
  const { work_exp, education } = card
  const { user, read, merge } = useOwnRecord({})
  const afterModal = useAfterModal(visible)
  const { list, firstId } = candidatesOf({ work_exp, education, ...user }, card)

  const readLatest = useEffectEvent(read)
  useEffect(() => {
    if (visible) void readLatest()
  }, [visible])

  const track = (event: string, fields?: object) =>
    contact_detail_new_ping({
      event_name: `edit_business_card.${event}.click`,
      req: page.req,
      isStudent: isStudent(card.profession2),
      ...fields,
    })

  const pick = (one: Candidate) => {
    track('choose_exp')
    const { id, company, position } = one
    const kind = identityOf(one)
    // A job that has ended since it was picked makes somebody else of the member.
    const isSameKind = kind === Number(card.identity_type)
    if (isSameKind && isSameId(id, firstId) && isSameId(id, card.selected_exp_id)) return
    onConfirm(kind, company, position, id, { card_exp_updated: 1, card_exp_id: firstId, selected_exp_id: id })
    onClose()
  }

  const end = ({ exp }: Candidate) => {
    const save = async (month: string) => {
      if (endsTooEarly(month, exp)) return toast('离职时间不能小于入职时间')
      afterModal(onReturn)
      const news = await saveJobEnd(exp, month, page)
      if (news) merge(news)
    }
    onClose()
    afterModal(() =>
      showExpDateYearMonthPicker(page.react_id, dayjs().format('YYYY-MM'), true, false, false, save, '选择离职时间'),
    )
  }

  const openEditor = (isWork: boolean, id?: number | string) => {
    track('modal_button', { btn_type: isWork ? 'work_exp' : 'edu_exp' })
    const way = `_profile_card_${id ? 'edit' : 'add'}`
    const open = isWork ? openEditWorkExp : openEditEduExp
    onClose()
    afterModal(() =>
      open(id ?? -1, {
        showTips: false,
        from: `${page.req.component ?? ''}${way}`,
        srcFrom: `${readRoute(page.req, route).from ?? ''}${way}`,
        clickType: way.slice(1),
        limit_end_date: Number(!id && list.length > 0),
        hideFriendsTagsPage: true,
        scene: 'Editbusiness_card',
      }),
    )
  }

  const cancel = () => {
    onClose()
    onCancel?.(card.identity_type, card.company, card.position)
  }
  const add = (name: string, isWork: boolean) => (
    <AddBox>
      <Button type="button_l_block_gray_round" onClick={() => openEditor(isWork)}>
        {name}
      </Button>
    </AddBox>
  )
  return (
    <PopupModal
      visible={visible}
      title="选择当前身份"
      onClose={cancel}
      footer={
        <Foot>
          {add('添加工作经历', true)}
          {add('添加教育经历', false)}
        </Foot>
      }
    >
      <List>
        {list.length === 0 ? <Nothing>还没有进行中的经历，添加一段吧</Nothing> : null}
        {list.map(one => (
          <ExperienceRow
            key={`${one.isWork} ${one.id}`}
            candidate={one}
            isSelected={isSameId(one.id, card.selected_exp_id ?? firstId)}
            onPick={() => pick(one)}
          >
            {one.isWork && isOngoing(one.exp) ? (
              <ChangeButton label={one.company} onPress={() => end(one)}>
                已离职
              </ChangeButton>
            ) : null}
            <ChangeButton label={one.company} onPress={() => openEditor(one.isWork, one.id)} />
          </ExperienceRow>
        ))}
      </List>
    </PopupModal>
  )
}
