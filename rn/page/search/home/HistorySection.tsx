/*
 * Puts the words and the people that a member has looked for under one title, and draws nothing
 * when there are neither. All it shows is read from the home store while it renders as an
 * observer, so a change there redraws it. A tapped word goes out through onSearch, while removing
 * a word, changing the people and clearing both go back to the store.
 */
import { observer } from 'mobx-react-lite'
import { Image, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'
import { AppConfig } from '@/core/config/AppConfig'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { MemberSearchHistoryBlock } from '@/page/search/history/MemberSearchHistoryBlock'
import { ClearHistoryButton } from '@/page/search/home/ClearHistoryButton'
import type { SearchHomeStore } from '@/page/search/home/SearchHomeStore'
import { HomeSection } from '@/page/search/home/TagSection'
import { WordChips } from '@/page/search/home/WordChips'
import visitors from '@/resource/search/visitors.png'

interface Props {
  home: SearchHomeStore
  onSearch: (word: string) => void
}

const { Entry, Rule, People } = makeParts(tokens => ({
  Entry: touchable({}),
  Rule: view({ width: 1, height: 14, backgroundColor: tokens['common-disabled'] }),
  // The row of people reaches from edge to edge.
  People: view({ marginTop: 12, marginHorizontal: -16 }),
}))

/**
 * Put together once, when the module loads. No slash is added after AppConfig.node, so that value
 * has to bring its own.
 */
const visitHistory = `${AppConfig.node}contact/visit_history?from=my_tab&default_switch_type=1`

/** What and whom the member has looked for. */
export const HistorySection = observer(function HistorySection({ home, onSearch }: Props) {
  const page = usePageContext()
  // history already leaves out words whose removal is under way, so a word can vanish here before
  // the server has answered.
  const { history, member_card_list } = home
  // Both lists must be empty. With people alone the section stays and WordChips gets an empty
  // list; clearHistory empties both, and the title goes with them.
  if (history.length === 0 && member_card_list.length === 0) return null
  return (
    <HomeSection
      title="历史记录"
      right={
        <>
          <ExposureTracker event="visitor_history.all_icon">
            <Entry accessibilityLabel="看过的人" hitSlop={10} onPress={() => openSchemaThrottle(page, visitHistory)}>
              <Image source={visitors} style={styles.visitors} />
            </Entry>
          </ExposureTracker>
          <Rule />
          <ClearHistoryButton onClear={home.clearHistory} />
        </>
      }
    >
      <People>
        <MemberSearchHistoryBlock
          memberCardList={member_card_list}
          changeMemberHistory={home.changeMemberHistory}
          hasHistoryEmpty={history.length === 0}
        />
      </People>
      <WordChips words={history} isFolding onPress={onSearch} onDelete={home.removeWord} />
    </HomeSection>
  )
})

const styles = StyleSheet.create({ visitors: { width: 20, height: 20 } })
