/*
 * Draws five equal grey cards in place of a feed's posts, each with an author, three lines of text
 * and two actions. The cards have fixed sizes and the feed hides what runs over its height, so a
 * short screen shows fewer of them.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { SkeletonBlock } from '@/components/skeleton/SkeletonBlock'

/**
 * `gap` sets the space within rows, so blocks there pass `bottom={0}`: the default margin of 8
 * would count when they are centred.
 */
const { Feed, Card, Author, Lines, Actions } = makeParts(tokens => ({
  Feed: view({ flex: 1, gap: 8, overflow: 'hidden' }),
  Card: view({ padding: 16, paddingBottom: 14, backgroundColor: tokens['bg-card'] }),
  Author: view({ flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 16 }),
  Lines: view({ flex: 1 }),
  Actions: view({ flexDirection: 'row', gap: 40, marginTop: 12 }),
}))

/**
 * Only keys, one for each card.
 */
const cards = ['first', 'second', 'third', 'fourth', 'fifth']

/** The shape of a feed while its first page is on the way. */
export const FeedHomeSkeleton = () => (
  <Feed accessibilityRole="progressbar" accessibilityLabel="加载中">
    {cards.map(card => (
      <Card key={card}>
        <Author>
          <SkeletonBlock width={40} height={40} borderRadius={20} bottom={0} />
          <Lines>
            <SkeletonBlock width={96} height={14} />
            <SkeletonBlock width={180} height={10} bottom={0} />
          </Lines>
        </Author>
        <SkeletonBlock height={14} bottom={10} />
        <SkeletonBlock height={14} bottom={10} />
        <SkeletonBlock width="55%" height={14} />
        <Actions>
          <SkeletonBlock width={52} height={14} bottom={0} />
          <SkeletonBlock width={52} height={14} bottom={0} />
        </Actions>
      </Card>
    ))}
  </Feed>
)
