/*
 * Lets the member pick which job or studies is the identity on the card, in a popup with buttons
 * to add more. The hook supplies the list, the id that is shown as chosen and the actions; this
 * component turns them into rows. Unlike the selector, it has no save button: a press on a row
 * goes straight to `pick`.
 */
import { Button } from '@/components/button/Button'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import { isSameId } from '@/core/util/isSameId'
import { ChangeButton } from '@/page/profile/card/identity/ChangeButton'
import { isOngoing } from '@/page/profile/card/identity/currentExperiences'
import { ExperienceRow } from '@/page/profile/card/identity/ExperienceRow'
import { type ChooserProps, useIdentityChooser } from '@/page/profile/card/identity/useIdentityChooser'

const { List, Nothing, Foot, AddBox } = makeParts(tokens => ({
  List: scrollView({ flexGrow: 0 }),
  Nothing: text({ paddingVertical: 40, fontSize: 14, textAlign: 'center', color: tokens['common-tertiary'] }),
  Foot: view({ flexDirection: 'row', paddingTop: 12, paddingHorizontal: 16, gap: 12 }),
  AddBox: view({ flex: 1 }),
}))

/** The member's jobs and studies, of which one is the identity on the card. */
export function IdentityChooser(props: ChooserProps) {
  const { list, shownId, pick, end, openEditor, cancel } = useIdentityChooser(props)
  // Without an id `openEditor` is called for a new experience, while the rows pass the id of their
  // own. The equal flex of the boxes gives both buttons the same width.
  const add = (name: string, isWork: boolean) => (
    <AddBox>
      <Button type="button_l_block_gray_round" onClick={() => openEditor(isWork)}>
        {name}
      </Button>
    </AddBox>
  )
  // The key joins kind and id, so a job 7 and studies 7 stay apart as 'true 7' and 'false 7'. Only
  // a job that still goes on can be ended here; studies and past jobs have just the edit button.
  return (
    <PopupModal
      visible={props.visible}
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
            isSelected={isSameId(one.id, shownId)}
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
