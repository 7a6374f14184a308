/*
 * Draws the sheet in which a member says what he is now and which experience stands for it. It has
 * two faces: the list of kinds, and the experiences of the chosen kind with a button at the foot.
 * The hook owns the state and decides which face is shown; each press goes back to it, and the
 * next render follows from its answer. Rows, hints and small buttons come from the neighbouring
 * components.
 */
import { Button } from '@/components/button/Button'
import { Radio } from '@/components/choice/Radio'
import { CloseMark } from '@/components/overlay/CloseMark'
import { Sheet } from '@/components/overlay/Sheet'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { getUserIdentityStr, KTUserIdentityType } from '@/core/member/identityTypes'
import { isSameId } from '@/core/util/isSameId'
import { ChangeButton } from '@/page/profile/card/identity/ChangeButton'
import { ExperienceRow } from '@/page/profile/card/identity/ExperienceRow'
import { TipBubble } from '@/page/profile/card/identity/TipBubble'
import {
  type ExpSelectorProps,
  identityTypes,
  noIdentity,
  useExpSelector,
} from '@/page/profile/card/identity/useExpSelector'

/**
 * The automatic top margin pushes the frame to the bottom of the screen, and it takes at most 80%
 * of the height. The list does not grow past its content, so a short one leaves no gap above the
 * foot.
 */
const { Frame, Heading, Title, Kind, KindRow, KindTitle, List, Nothing, Foot } = makeParts(tokens => ({
  Frame: view({ alignSelf: 'stretch', maxHeight: '80%', marginTop: 'auto' }),
  Heading: view({ alignItems: 'center', justifyContent: 'center', height: 56 }),
  Title: text({ fontSize: 17, fontWeight: '600', color: tokens['common-primary'] }),
  Kind: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: tokens['common-border'],
  }),
  KindRow: touchable({ flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: 16, gap: 12 }),
  KindTitle: text({ fontSize: 18, color: tokens['common-primary'] }),
  // The first row's hint stands above it.
  List: scrollView({ flexGrow: 0 }, { hinted: { paddingTop: 28 } }),
  Nothing: text({ paddingVertical: 32, fontSize: 14, textAlign: 'center', color: tokens['common-tertiary'] }),
  Foot: view({ gap: 12, paddingTop: 12, paddingHorizontal: 16 }),
}))

/** What the member is now, and the job or studies that stand for it. */
export function ExpSelector(props: ExpSelectorProps) {
  const selector = useExpSelector(props)
  // The lock and the hint hold for the whole list, not for a single experience: every row gets the
  // same `isLocked`, and the hint hangs on the first row alone.
  const { identityType, expId, list, isLocked, showIdentitySelect, popIdenity2Tip, matchSaveCondition } = selector
  // It only chooses between the words for adding studies and adding a job, when the list is empty.
  const isStudent = identityType === KTUserIdentityType.Student
  // The radio mark and `aria-checked` use the same comparison, so what is seen and what is read
  // out agree.
  const kinds = identityTypes.map(type => (
    <KindRow
      key={type}
      activeOpacity={0.6}
      accessibilityRole="radio"
      aria-checked={type === identityType}
      onPress={() => selector.handleSelectIdentityItem(type)}
    >
      <Radio size={20} selected={type === identityType} />
      <KindTitle>{getUserIdentityStr(type)}</KindTitle>
    </KindRow>
  ))
  // Closing goes through the same handler as choosing a kind, with `noIdentity` in place of one.
  // The foot offers to add an experience while there is none, and to save otherwise. A grey save
  // button can still be pressed: `handleSave` has to deal with an incomplete choice itself. Ids
  // are compared with `isSameId` because they may be numbers or strings.
  return (
    <Frame>
      <Sheet>
        <Heading>
          <Title accessibilityRole="header">{showIdentitySelect ? '你现在的身份是' : '选择一段经历'}</Title>
          <CloseMark onPress={() => selector.handleSelectIdentityItem(noIdentity)} />
        </Heading>
        {showIdentitySelect ? (
          kinds
        ) : (
          <>
            <Kind>
              <KindTitle>{getUserIdentityStr(identityType)}</KindTitle>
              <ChangeButton label="身份" onPress={selector.showIdentities} />
            </Kind>
            <List hinted={popIdenity2Tip}>
              {list.length === 0 ? <Nothing>还没有对应的经历，添加一段吧</Nothing> : null}
              {list.map((one, place) => (
                <ExperienceRow
                  key={one.id}
                  candidate={one}
                  isSelected={isSameId(one.id, expId)}
                  isLocked={isLocked}
                  onPick={() => selector.handleSelectItem(one)}
                >
                  <ChangeButton label={one.company} onPress={() => selector.edit(one)} />
                  {popIdenity2Tip && place === 0 ? <TipBubble>请补充离职时间</TipBubble> : null}
                </ExperienceRow>
              ))}
            </List>
            <Foot>
              {list.length === 0 ? (
                <Button type="button_xl_block_blue_round" onClick={selector.add}>
                  {isStudent ? '添加教育经历' : '添加工作经历'}
                </Button>
              ) : (
                <Button
                  type={matchSaveCondition ? 'button_xl_block_blue_round' : 'button_xl_block_gray_round'}
                  onClick={selector.handleSave}
                >
                  保存
                </Button>
              )}
            </Foot>
          </>
        )}
      </Sheet>
    </Frame>
  )
}
