/*
 * Shows one suggested topic with a button for another and a button that closes the row. A tap on
 * the first does not ask for a topic directly: it starts a turn of the icon through a ref, and the
 * end of that turn, 300 ms long, calls onChangeContent. It is then up to the parent to hand down a
 * new topic. Closing calls deleteTask at once.
 */
import { useRef } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { RemoteAnimationIcon } from '@/components/motion/RemoteAnimationIcon'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { getResourceUri } from '@/core/share/getResourceUri'
import { StaticTopicItem } from '@/page/post/blocks/text/StaticTopicItem'
import type { PostTopic } from '@/page/record/feed/PostBlock'
import refresh from '@/resource/kit/icon/refresh.png'

interface Props {
  topic: PostTopic
  /** Asks for the next suggestion. */
  onChangeContent: () => void
  /** There is another one. */
  switchable?: boolean
  /** Closes the row. */
  deleteTask: () => void
}

/**
 * The topic may shrink and the buttons may not, so a long topic gives way and both buttons stay in
 * reach.
 */
const { Row, Topic, Buttons, Change, ChangeLabel, Close } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 12 }),
  Topic: view({ flexShrink: 1, marginRight: 20 }),
  Buttons: view({ flexDirection: 'row', alignItems: 'center' }),
  Change: touchable({ flexDirection: 'row', alignItems: 'center' }),
  ChangeLabel: text({ fontSize: 10, color: tokens['common-primary'] }),
  Close: touchable({ marginLeft: 16 }),
}))

/**
 * Holds only what never changes; the tint is added at render time, since it depends on the theme.
 */
const turning = { width: 12, height: 12, marginRight: 3 }

/** A topic to write about. It changes once the icon of its button has turned. */
export function TopicSuggestionRow({ topic, onChangeContent, switchable, deleteTask }: Props) {
  const { tokens } = useTheme()
  // Null until the icon has mounted, so a tap before that does nothing. Without switchable the
  // animation is never started from here, and so no tap leads to onChangeContent.
  const icon = useRef<{ startAnimation: () => void }>(null)
  return (
    <Row>
      <Topic>
        <StaticTopicItem isStatic data={topic} />
      </Topic>
      <Buttons>
        <Change activeOpacity={1} hitSlop={10} onPress={() => switchable && icon.current?.startAnimation()}>
          <RemoteAnimationIcon
            ref={icon}
            loadUrl={getResourceUri({ url: refresh })}
            duration={300}
            onAnimationEnd={onChangeContent}
            imageStyle={[turning, { tintColor: tokens['common-primary'] }]}
          />
          <ChangeLabel>换一换</ChangeLabel>
        </Change>
        <Close accessibilityLabel="关闭" hitSlop={10} onPress={deleteTask}>
          <IconPicture kind="close" size={16} color={tokens['common-tertiary']} />
        </Close>
      </Buttons>
    </Row>
  )
}
