/*
 * Draws the member's schools as tabs in a scroll view and selects the one that is tapped. The
 * selection lives in alumniState, not here: a tap passes the webcid there, and the value read back
 * through useSelectWebcid marks the tab. useTabInSight gets the place of the selected school and
 * the layout of each tab.
 */
import { Image, ScrollView, View } from 'react-native'
import { useTabInSight } from '@/components/tab/useTabInSight'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { Text } from '@/core/theme/Text'
import { useSchools, useSelectSchoolFun, useSelectWebcid } from '@/page/content/circle/alumni/alumniState'
import styles from '@/styles/alumni/SchoolSwitcherStyles'

/**
 * The content fills at least the width of the view even when there are few schools.
 */
const wide = { minWidth: '100%' } as const

/** The member's schools, one of them selected. */
export function SchoolSwitcher() {
  const schools = useSchools() ?? []
  const selected = useSelectWebcid()
  const select = useSelectSchoolFun()
  // Is -1 while no school matches, as with an empty list. It counts as the index given to placeTab
  // does: for the third school both are 2.
  const place = schools.findIndex(({ webcid }) => webcid === selected)
  const { scrollProps, placeTab } = useTabInSight(place, { contentContainerStyle: [styles.wrapper, wide] })
  return (
    <ScrollView {...scrollProps} accessibilityRole="tablist">
      {schools.map(({ webcid, name, logo, alumni_num }, index) => {
        const isSelected = webcid === selected
        return (
          <View key={webcid} style={styles.itemWrapper} onLayout={event => placeTab(event, index)}>
            <KTTouchableOpacity
              accessibilityRole="tab"
              aria-selected={isSelected}
              style={[styles.item, isSelected && styles.itemSelect]}
              onPress={() => select(webcid)}
            >
              {logo ? <Image source={{ uri: logo }} style={styles.icon} /> : null}
              <View style={styles.right}>
                <Text numberOfLines={1} style={[styles.name, styles.nameMaxWidth, isSelected && styles.nameSelect]}>
                  {name}
                </Text>
                {alumni_num ? (
                  <Text style={[styles.alumniNum, isSelected && styles.alumniNumSelect]}>{alumni_num}</Text>
                ) : null}
              </View>
            </KTTouchableOpacity>
          </View>
        )
      })}
    </ScrollView>
  )
}
