/*
 * Lets the member pick skills in a tree, with the chosen ones in a strip above the confirm button.
 * The page holds checkedTags, and the tree reports each new list through updateCheckTags. A
 * removal from the strip takes the opposite way: it goes to the tree through a ref and does not
 * touch the page's state directly. Confirming sends the list through useTagPage.
 */
import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { Button } from '@/components/button/Button'
import { BlockLoader } from '@/components/page/BlockLoader'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { Removable } from '@/components/touch/Removable'
import { ifIphoneX } from '@/core/device/screen'
import { usePageContext } from '@/core/page/PageContext'
import type { ChosenTag } from '@/page/person/tag/skillTags'
import { ChosenTagChip } from '@/page/profile/edit/tag/ChosenTagChip'
import { MissingProfession } from '@/page/profile/edit/tag/MissingProfession'
import { wideButton } from '@/page/profile/edit/tag/TagSaveBar'
import { TagsSelector } from '@/page/profile/edit/tag/TagsSelector'
import type { TagTree } from '@/page/profile/edit/tag/TagTree'
import { usePageLifecycle } from '@/page/profile/edit/tag/usePageLifecycle'
import { useTagPage } from '@/page/profile/edit/tag/useTagPage'

/**
 * Chosen has padding at its left only, so the strip of chips can scroll right up to the edge of
 * the screen.
 */
const { Foot, Chosen, Label, Divider, ButtonRoom } = makeParts(tokens => ({
  Foot: view({
    paddingTop: 12,
    paddingBottom: ifIphoneX(44, 22),
    borderTopWidth: 0.5,
    borderTopColor: tokens['common-border'],
  }),
  Chosen: view({ flexDirection: 'row', alignItems: 'center', marginBottom: 12, paddingLeft: 20 }),
  Label: text({ fontSize: 13, color: tokens['common-secondary'] }),
  Divider: view({ width: 0.5, height: 14, marginLeft: 10, backgroundColor: tokens['common-disabled'] }),
  ButtonRoom: view({ paddingHorizontal: 20 }),
}))

/**
 * The left 10 matches the margin before the divider, so the line stands midway between the label
 * and the first chip. The right 20 lies inside the scrolled content and lines the last chip up
 * with the button's edge once scrolled to the end.
 */
const strip = { gap: 8, paddingLeft: 10, paddingRight: 20 }
/**
 * Leaves room below the last row of the tree, so that it does not end right against the foot.
 */
const listEnd = { paddingBottom: 24 }

/** The choice of skills from a tree. */
export default function SelectTagNew() {
  usePageLifecycle(usePageContext(), 'SelectTag')
  // While confirming.isSending is true, the tree takes no touches and the button shows that it is
  // sending.
  const { route, opening, record, loaded, confirming } = useTagPage()
  // The opening choice counts for the first render only; after that the list changes through
  // updateCheckTags. The tree gets this state as its initialCheckedTags as well, so one that is
  // mounted again starts from the present choice and not from the opening one.
  const [checkedTags, setCheckedTags] = useState<readonly ChosenTag[]>(opening)
  // Filled while the tree is mounted, which is only after RecordLoader has data to render; until
  // then it is null, and both functions below allow for that.
  const tagsSelector = useRef<TagTree>(null)
  const { tokens } = useTheme()
  // The tree is told to uncheck the name, as the list shown here is its report. Changing
  // checkedTags alone would bypass the tree's own handling of a press. The removal is then
  // recorded with checked set to false.
  const remove = (name: string) => {
    tagsSelector.current?.handlePressTag(name, false)
    record({ ping_type: 'update_tags', name, checked: false })
  }
  // Sends nothing as long as no tree is mounted. The promise is dropped on purpose with void,
  // since progress is read from confirming.isSending.
  const confirm = () => {
    if (tagsSelector.current) void confirming.send(checkedTags)
  }

  return (
    <Page pageTitle="技能标签" wrapperStyle={{ backgroundColor: tokens['bg-card'] }}>
      <RecordLoader record={loaded}>
        {({ sections, rules }) => (
          <>
            <ScrollView pointerEvents={confirming.isSending ? 'none' : 'auto'} contentContainerStyle={listEnd}>
              <TagsSelector
                ref={tagsSelector}
                sections={sections}
                checkedTags={checkedTags}
                initialCheckedTags={checkedTags}
                {...rules}
                updateCheckTags={setCheckedTags}
                ping={record}
                whenEmpty={<BlockLoader status="empty" emptyText="暂无可选的技能标签" />}
              />
            </ScrollView>
            <Foot>
              {checkedTags.length > 0 ? (
                <Chosen>
                  <Label>已选</Label>
                  <Divider />
                  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={strip}>
                    <Removable items={checkedTags}>
                      {checkedTags.map(({ name }) => (
                        <ChosenTagChip key={name} name={name} onRemove={remove} />
                      ))}
                    </Removable>
                  </ScrollView>
                </Chosen>
              ) : null}
              <ButtonRoom>
                <Button
                  type="button_xl_block_blue_round"
                  style={wideButton}
                  sending={confirming.isSending}
                  onClick={confirm}
                >
                  确认
                </Button>
              </ButtonRoom>
            </Foot>
          </>
        )}
      </RecordLoader>
      {route.editMode ? <MissingProfession /> : null}
    </Page>
  )
}
