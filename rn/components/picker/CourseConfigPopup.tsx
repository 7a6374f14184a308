/*
 * Lays out a list of course settings above a button that closes the popup. The list's ref joins
 * the two directions: renderConfig gives each item a function that scrolls through it, and a
 * tapped item calls that function with its own index.
 */
import { useCallback, useRef } from 'react'
import { type FlatList, type ListRenderItemInfo, StyleSheet } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { type CourseConfig, CourseConfigItem } from '@/components/picker/CourseConfigItem'
import { boldStyle } from '@/components/scale/boldStyle'

interface Props {
  courseConfig: readonly CourseConfig[]
  /** The caller closes the popup. */
  closeCoursePopup: () => void
}

/**
 * The button is centred in its container, which leaves (92 - 44) / 2 = 24 above and below it.
 */
const { PopupContainer, TopBlank, BottomButtonContainer, FakeButton, FakeButtonText } = makeParts(tokens => ({
  PopupContainer: view({ flex: 1, alignItems: 'center' }),
  TopBlank: view({ height: 34 }),
  BottomButtonContainer: view({ alignItems: 'center', justifyContent: 'center', width: '100%', height: 92 }),
  FakeButton: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 200,
    height: 44,
    borderRadius: 22,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  FakeButtonText: text({ fontSize: 14, fontWeight: boldStyle('500'), color: tokens['common-primary'] }),
}))

/**
 * A plain style and not a part, because KTFlatList is a component of its own that takes it through
 * style.
 */
const { ConfigScrollView } = StyleSheet.create({ ConfigScrollView: { flex: 1, width: '100%', height: 540 } })

const keyOf = ({ title }: CourseConfig) => title

/** What a popup shows of the settings of a course. */
export function CourseConfigPopup({ courseConfig, closeCoursePopup }: Props) {
  const list = useRef<FlatList<CourseConfig>>(null)
  // The empty dependency list holds because the ref object stays the same between renders, and
  // list.current is read only at the tap, when the list is mounted. Before that it is null, and
  // the call would do nothing.
  const renderConfig = useCallback(({ item, index }: ListRenderItemInfo<CourseConfig>) => {
    const scrollListToWhich = (index: number) => list.current?.scrollToIndex({ index, animated: true })
    return <CourseConfigItem configItem={item} index={index} scrollListToWhich={scrollListToWhich} />
  }, [])
  return (
    <PopupContainer>
      <TopBlank />
      <KTFlatList
        ref={list}
        data={courseConfig}
        keyExtractor={keyOf}
        renderItem={renderConfig}
        style={ConfigScrollView}
      />
      <BottomButtonContainer>
        <FakeButton onPress={closeCoursePopup}>
          <FakeButtonText>知道了</FakeButtonText>
        </FakeButton>
      </BottomButtonContainer>
    </PopupContainer>
  )
}
