/*
 * Lets the recruiter pick one of selectTeams in a popup and hands the pick to team.choose on
 * confirmation. A tap on a row changes only the local choice; the button sends it and then closes.
 * Closing just sets isOpen to false, and the parent hears of it through onHide when the popup is
 * dismissed, so it has to keep the dialog drawn until then.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { Radio } from '@/components/choice/Radio'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { useSending } from '@/core/form/useSending'
import { isSameId } from '@/core/util/isSameId'
import type { RecruiterTeam } from '@/page/recruit/home/RecruiterTeam'

interface Props {
  team: RecruiterTeam
  /** It has gone. */
  onHide: () => void
}

const { List, Row, Name, Foot } = makeParts(tokens => ({
  List: scrollView({ flexGrow: 0, flexShrink: 1, paddingHorizontal: 20 }),
  Row: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 }),
  Name: text({ flex: 1, fontSize: 16, lineHeight: 22, color: tokens['common-primary'] }),
  Foot: view({ paddingTop: 12, paddingHorizontal: 20 }),
}))

/** For whom the recruiter works from now on. It is open as long as it is drawn, until that is said. */
export const ChooseTeamDialog = observer(function ChooseTeamDialog({ team, onHide }: Props) {
  const { selectTeams, currentTeam } = team
  const [isOpen, setOpen] = useState(true)
  // Starts at the team in force. Without one no row is marked and the button stays disabled until
  // a row is tapped.
  const [chosen, choose] = useState(currentTeam)
  const close = () => setOpen(false)
  const { isSending, send } = useSending(async () => {
    // Confirming the team already in force makes no call and just closes. If choose rejects, close
    // is not reached and the dialog stays open with the choice intact.
    if (chosen && !isSameId(chosen.co_id, currentTeam?.co_id)) await team.choose(chosen)
    close()
  })
  return (
    <PopupModal visible={isOpen} title="选择招聘团队" footer={null} onClose={close} onDismiss={onHide}>
      <List accessibilityRole="radiogroup">
        {selectTeams.map(entry => {
          const isChosen = isSameId(entry.co_id, chosen?.co_id)
          return (
            <Row key={entry.co_id} accessibilityRole="radio" aria-checked={isChosen} onPress={() => choose(entry)}>
              <Name numberOfLines={2}>{entry.name || `团队 ${entry.co_id}`}</Name>
              <Radio selected={isChosen} />
            </Row>
          )
        })}
      </List>
      <Foot>
        <Button type="button_xl_block_blue_round" disabled={!chosen} sending={isSending} onClick={send}>
          确定
        </Button>
      </Foot>
    </PopupModal>
  )
})
