/*
 * Draws the same row of a list of people twice, once from the kit's components and once from bare
 * platform views with fixed styles, and compares the two. It measures the time to mount and remove
 * 200 rows, the components drawn for one row, and the style objects that are made anew at each
 * mount. Each measurement cleans up after itself, so the next one starts from an empty document.
 */
import { countRenders } from '@test/countRenders'
import { cleanup, render } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Image, StyleSheet, Text, TouchableWithoutFeedback, View } from 'react-native'
import { MemberBadgeAvatar } from '@/components/avatar/MemberBadgeAvatar'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { CountBadge } from '@/components/tag/CountBadge'
import { OutlineLabel } from '@/components/tag/OutlineLabel'
import { stylesIn } from './madeStyles'
import { compareTimes, row } from './row'

const people = Array.from({ length: 200 }, (_, index) => ({
  name: `会员 ${index}`,
  avatar: `https://img.kelto.example/${index}.png`,
  mem_id: 1,
  mem_st: 1,
}))

const { Row, Name } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center' }),
  Name: text({ flex: 1, fontSize: 15, color: tokens['common-primary'] }),
}))

const KitRow = ({ person }: { person: (typeof people)[number] }) => (
  <Row>
    <MemberBadgeAvatar contact={person} size="l" />
    <Name numberOfLines={1}>{person.name}</Name>
    <CountBadge count={3} />
    <OutlineLabel text="校友" />
    <Button type="button_s_exact_blue_round" onPress={() => {}}>
      加好友
    </Button>
  </Row>
)

/**
 * Made once when the module loads, so the plain side makes no styles while it draws.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 48, height: 48, marginRight: 8 },
  picture: { width: '100%', height: '100%', borderRadius: 999, backgroundColor: '#EEEFF7' },
  corner: { position: 'absolute', right: -1, bottom: -1, width: 18, height: 18 },
  name: { flex: 1, fontSize: 15, color: '#15161F' },
  badge: { minWidth: 16, height: 16, paddingHorizontal: 4, borderRadius: 16, backgroundColor: '#FF001F' },
  count: { fontSize: 12, color: '#FFFFFF' },
  tag: { paddingHorizontal: 2, borderWidth: 1, borderRadius: 2, borderColor: 'rgba(166, 171, 183, 0.7)' },
  tagText: { fontSize: 9, lineHeight: 12, color: '#A6ABB7' },
  button: { height: 32, paddingHorizontal: 16, borderRadius: 16, justifyContent: 'center', backgroundColor: '#0052FF' },
  label: { fontSize: 13, fontWeight: 'bold', color: '#FFFFFF' },
})

/** What the kit gives a low button, too. */
const slop = { top: 4, bottom: 4 }

/**
 * Has to show the same things as KitRow: a part added to one and not to the other would shift both
 * the time and the count of components.
 */
const BareRow = ({ person }: { person: (typeof people)[number] }) => (
  <View style={styles.row}>
    <View style={styles.avatar}>
      <Image source={{ uri: person.avatar }} style={styles.picture} />
      <Image source={{ uri: 'badge.png' }} style={styles.corner} />
    </View>
    <Text numberOfLines={1} style={styles.name}>
      {person.name}
    </Text>
    <View style={styles.badge}>
      <Text style={styles.count}>3</Text>
    </View>
    <View style={styles.tag}>
      <Text numberOfLines={1} style={styles.tagText}>
        校友
      </Text>
    </View>
    <TouchableWithoutFeedback accessibilityRole="button" hitSlop={slop} onPress={() => {}}>
      <View style={styles.button}>
        <Text numberOfLines={1} style={styles.label}>
          加好友
        </Text>
      </View>
    </TouchableWithoutFeedback>
  </View>
)

/**
 * The elements are made before the clock starts; a run mounts them and takes them away again.
 */
const draw = (rows: ReactNode) => () => {
  render(rows)
  cleanup()
}

// The limit grows with the plain side: if that takes 40 ms, the kit may take 46.
row(
  '200 rows with avatar, badge, name, tag and button, ms',
  () =>
    compareTimes(
      draw(people.map(person => <KitRow key={person.name} person={person} />)),
      draw(people.map(person => <BareRow key={person.name} person={person} />)),
      40,
    ),
  // It is 1.15; a busy machine is not as exact.
  { times: 1.15 },
)

const countDrawn = async (row: ReactNode) => {
  const drawn = await countRenders(() => void render(row))
  // Cleaned up after the count, so taking the row away is not in it.
  cleanup()
  return Object.values(drawn).reduce((sum, count) => sum + count, 0)
}

/** This count is exact: the limit is what it is now. */
row(
  'components drawn for one of them',
  async () => ({
    app: await countDrawn(people.slice(0, 1).map(person => <KitRow key={person.name} person={person} />)),
    bare: await countDrawn(people.slice(0, 1).map(person => <BareRow key={person.name} person={person} />)),
  }),
  27,
)

/** Against one for each that the views are given. */
row('styles made to draw 200 rows of the kit', async () => {
  const drawn = () => {
    const { container } = render(people.map(person => <KitRow key={person.name} person={person} />))
    // Read before the cleanup, since the walk goes through the mounted tree.
    const styles = stylesIn(container)
    cleanup()
    return styles
  }
  const known = new Set(drawn())
  const styles = drawn()
  // Styles are compared by identity, not by content: one that is kept between mounts is in the
  // set, while an equal one written inline in a row is a new object each time and counts 200 times
  // for 200 rows.
  return { app: styles.filter(style => !known.has(style)).length, bare: styles.length }
})
