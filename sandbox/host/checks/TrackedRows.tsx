/*
 * Draws a long virtual list whose rows report when they are seen. The container names the page and
 * module for all rows, and a tracker around each row adds the row's own key and data. A tap opens
 * `CoreChecks` with the row's number as its greeting.
 */
import { FlatList } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'

/**
 * The line height equals the row height, which centres the one line of text.
 */
const { Row } = makeParts(tokens => ({
  Row: text({
    height: 56,
    paddingHorizontal: 16,
    lineHeight: 56,
    fontSize: 15,
    color: tokens['common-primary'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/**
 * The numbers 1 to 200 serve as data, list key and exposure key, so they must stay unique. At 56 a
 * row they make 11,200 in height, far more than a screen shows at once.
 */
const rows = Array.from({ length: 200 }, (_, index) => index + 1)

/** Each row is recorded the first time that it is seen, and each time that it is tapped. */
export function TrackedRows() {
  const page = usePageContext()
  return (
    <ExposureContainer page="core_checks" module="rows" exposureMode="virtualList">
      <FlatList
        data={rows}
        keyExtractor={String}
        renderItem={({ item }) => (
          <ExposureTracker object="row" once exposureKey={String(item)} extra={{ row: item }}>
            <KTTouchableOpacity onPress={() => openSchemaThrottle(page, screenRoute('CoreChecks', { greeting: item }))}>
              <Row>第 {item} 行</Row>
            </KTTouchableOpacity>
          </ExposureTracker>
        )}
      />
    </ExposureContainer>
  )
}
