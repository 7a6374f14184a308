/*
 * Lets the member pick one group of people and import their news into the friend feed. A
 * CueGroupStore made by the page holds the choice, the counts, the notice and the import status;
 * the page asks it to load on mount, and a press on an option goes back to it through choose. As
 * an observer the page draws anew when the store's observable fields change. A finished import
 * leaves the page, and so does skipping, without importing.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { image, scrollView, text, touchable, view } from '@/components/parts/Part'
import { getSafeBottomMargin } from '@/core/device/screen'
import { useSending } from '@/core/form/useSending'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { CueGroupStore } from '@/page/network/circle/CueGroupStore'
import { cueGroupOptions, ICONS } from '@/page/network/circle/cueGroups'
import { CueStatus } from '@/page/network/circle/socialStatus'

/**
 * The safe margin is added to the padding under the buttons: with a margin of 34 they keep 16 + 34
 * = 50 below them.
 */
const { Content, Title, Subtitle, Notice, Option, Name, Count, Mark, Actions } = makeParts(tokens => ({
  Content: scrollView({ flex: 1, paddingHorizontal: 16 }),
  Title: text({ marginTop: 24, fontSize: 22, fontWeight: '600', color: tokens['common-primary'] }),
  Subtitle: text({ marginTop: 8, marginBottom: 20, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Notice: text({
    marginBottom: 16,
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 13,
    lineHeight: 18,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
  Option: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 60,
    marginBottom: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
  }),
  Name: text({ flex: 1, fontSize: 16, color: tokens['common-primary'] }),
  Count: text({ fontSize: 13, color: tokens['common-tertiary'] }),
  Mark: image({ width: 20, height: 20 }),
  Actions: view({ gap: 8, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 + getSafeBottomMargin() }),
}))

/** The member chooses whose news comes into the friend feed. */
const CueGroupPage = observer(function CueGroupPage() {
  const { react_id } = usePageContext()
  // The initializer runs once per mounted page. A store built directly in the body would be
  // replaced at every render, and the member's choice lost with it.
  const [store] = useState(() => new CueGroupStore())
  // These fields are read during render, which is how MobX learns what the page depends on; a
  // field read only inside a handler would not redraw it.
  const { status, text, canSkip, chosenGroups, current, counts } = store
  // React takes what an effect returns for its cleanup, so void drops the result of the load.
  useEffect(() => void store.loadCuedGroupConfig(), [store])

  // Going back waits for the import: if importGroup throws, the page stays open and the choice can
  // be sent again.
  const { isSending, send } = useSending(async () => {
    await store.importGroup()
    goBack(react_id)
  })
  // The store's status disables the button and changes its words, while isSending only follows a
  // press made here. An import that the store already knows of thus blocks the button without any
  // press.
  const isImporting = status === CueStatus.IMPORTING
  return (
    <Page pageTitle="好友动态">
      <Content>
        <Title>想看谁的动态？</Title>
        <Subtitle>选好以后，他们的推荐动态会出现在好友动态里</Subtitle>
        {text ? <Notice>{text}</Notice> : null}
        {cueGroupOptions.map(option => {
          const { value, title } = option
          const isChosen = value === current
          // includes compares the option objects themselves and not their values, so a copy of an
          // option would get the ordinary mark. The icon picked here is used only if the option is
          // the current one.
          const chosenIcon = chosenGroups.includes(option) ? ICONS.SPECIAL_SELECTED : ICONS.SELECTED
          // A count that is 0 or missing is left out; a count of 12 reads "12 人".
          return (
            <Option
              key={value}
              accessibilityRole="radio"
              aria-checked={isChosen}
              activeOpacity={0.7}
              onPress={() => store.choose(value)}
            >
              <Name numberOfLines={1}>{title}</Name>
              {counts[value] ? <Count>{`${counts[value]} 人`}</Count> : null}
              <Mark source={{ uri: isChosen ? chosenIcon : ICONS.UNSELECTED }} />
            </Option>
          )
        })}
      </Content>
      <Actions>
        <Button type="button_xl_block_blue_round" disabled={isImporting} sending={isSending} onClick={send}>
          {isImporting ? '正在导入' : '导入动态'}
        </Button>
        {canSkip ? (
          <Button type="button_xl_block_white_round" onClick={() => goBack(react_id)}>
            以后再说
          </Button>
        ) : null}
      </Actions>
    </Page>
  )
})

export default CueGroupPage
