/*
 * Four small screens for trying out what is recorded when rows come into sight: a plain scroll
 * view, a virtual list, a sideways shelf within a page, and a short list with a footer. Each puts
 * its list into a container whose mode fits the kind of list, and each row or card into a tracker
 * that reports to it. Loading the module registers the screens, after which a route can open them
 * by name.
 */
import { FlatList, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { KTFlatList } from '@/components/list/KTFlatList'
import { ExposureContainer } from '@/core/exposure/ExposureContainer'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { registerComponent } from '@/core/page/registerComponent'

/**
 * Counts from zero: `names(3)` gives `row-0` to `row-2`. The same string is the React key, the
 * text on the screen and the `name` in the record.
 */
const names = (count: number) => Array.from({ length: count }, (_, index) => `row-${index}`)

/** A press opens the screen that the page's route names. */
function Row({ name }: { name: string }) {
  // In `TrackedScroll?next=TrackedList` a press on any row opens `TrackedList`.
  const page = usePageContext()
  const open = () => openSchemaThrottle(page, screenRoute(String(page.req.query?.next ?? '')))
  return (
    <ExposureTracker event="list.row" exposureKey={name} once extra={{ name }}>
      <TouchableOpacity style={styles.row} onPress={open}>
        <Text>{name}</Text>
      </TouchableOpacity>
    </ExposureTracker>
  )
}

/**
 * A scroll view mounts all 120 rows at once, so being mounted says nothing about being seen.
 */
const TrackedScroll = () => (
  <ExposureContainer exposureMode="scrollView">
    <ScrollView style={styles.list}>
      {names(120).map(name => (
        <Row key={name} name={name} />
      ))}
    </ScrollView>
  </ExposureContainer>
)

/**
 * A virtual list mounts rows in batches as it is scrolled, and may drop distant ones and mount
 * them again. The `exposureKey` stays the same for a row through all of that.
 */
const TrackedList = () => (
  <ExposureContainer exposureMode="virtualList">
    <FlatList
      style={styles.list}
      data={names(120)}
      keyExtractor={name => name}
      renderItem={({ item }) => <Row name={item} />}
    />
  </ExposureContainer>
)

/** Cards side by side, below the first screen. */
const TrackedShelf = () => (
  <ExposureContainer exposureMode="scrollView">
    <ScrollView style={styles.list}>
      <View style={styles.screen} />
      <ExposureContainer exposureMode="scrollView" module="shelf">
        <ScrollView horizontal>
          {names(10).map(name => (
            <ExposureTracker key={name} object="card" extra={{ name }}>
              <Text style={styles.card}>{name}</Text>
            </ExposureTracker>
          ))}
        </ScrollView>
      </ExposureContainer>
      <View style={styles.screen} />
    </ScrollView>
  </ExposureContainer>
)

/** Twelve rows are longer than the screen, the first that a list draws are not. */
const TrackedEnd = () => (
  <ExposureContainer exposureMode="virtualList">
    <KTFlatList
      style={styles.list}
      data={names(12)}
      keyExtractor={name => name}
      renderItem={({ item }) => <Row name={item} />}
      ListFooterComponent={
        <ExposureTracker event="list.end">
          <Text style={styles.row}>end</Text>
        </ExposureTracker>
      }
    />
  </ExposureContainer>
)

/**
 * The tests count on these sizes: 120 rows make 12,000 points, twelve rows 1200, and ten cards a
 * shelf of 1500 that starts 1000 points down.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  screen: { height: 1000 },
  row: { height: 100, justifyContent: 'center', paddingHorizontal: 20 },
  card: { width: 150, height: 100 },
})

registerComponent('TrackedScroll', TrackedScroll)
registerComponent('TrackedList', TrackedList)
registerComponent('TrackedShelf', TrackedShelf)
registerComponent('TrackedEnd', TrackedEnd)
