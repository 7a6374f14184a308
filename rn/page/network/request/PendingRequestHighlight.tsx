/*
 * Draws one friend request as a pressable card: picture, name row, career and a line on what
 * connects the two people, then the note and, if handlers are given, the answer buttons. Career,
 * risk, note words and relation come out of a single getPendingHighlightPresentation call, and
 * parts with nothing to say are left out. Presses go to the handlers the parent passes in; nothing
 * is stored here.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import type { FriendRequestTask, RelationHighlight } from '@/page/network/request/FriendRequestTask'
import { type OperateActions, OperateRow } from '@/page/network/request/OperateRow'
import { getPendingHighlightPresentation } from '@/page/network/request/pendingHighlight'
import { RequestNote } from '@/page/network/request/RequestNote'
import { TaskNameRow } from '@/page/network/request/TaskNameRow'

interface Props {
  task: FriendRequestTask
  /** Without them it has no buttons. */
  highlightOperateActions?: OperateActions
  onPress?: () => void
  onAvatarPress?: () => void
  onNotePress?: () => void
}

/**
 * Sizes both the touchable area and the picture inside it. PlaceholderFriendTasks draws its
 * picture block at 59 too, so a change here alone would make the two shapes differ.
 */
const avatarSide = 59

const {
  Card,
  Top,
  AvatarArea,
  Lines,
  Career,
  RelationRow,
  RelationImages,
  RelationAvatar,
  RelationLogo,
  RelationText,
} = makeParts(tokens => ({
  Card: touchable({}),
  Top: view({ flexDirection: 'row', gap: 10 }),
  AvatarArea: touchable({ width: avatarSide, height: avatarSide }),
  Lines: view({ flex: 1, gap: 3 }),
  Career: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  RelationRow: view({ flexDirection: 'row', alignItems: 'center' }),
  RelationImages: view({ flexDirection: 'row', marginRight: 4 }),
  RelationAvatar: netImage({
    width: 16,
    height: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: tokens['bg-card'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
  RelationLogo: netImage({ width: 16, height: 16, borderRadius: 3, backgroundColor: tokens['tag-gray-bg'] }),
  RelationText: text({ flexShrink: 1, fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
}))

const face = { borderRadius: 8 }

/** A friend request, with what joins the two before anything else. */
export default function PendingRequestHighlight({
  task,
  highlightOperateActions,
  onPress,
  onAvatarPress,
  onNotePress,
}: Props) {
  // intentMessage and riskText both go to RequestNote, which shows the risk alone when there is
  // one.
  const { title, career, riskText, intentMessage, relation } = getPendingHighlightPresentation(task)
  return (
    <Card accessibilityRole="none" activeOpacity={1} onPress={onPress}>
      <Top>
        <AvatarArea accessibilityLabel={`${title}的主页`} onPress={onAvatarPress}>
          <Avatar uri={task.icon} size={avatarSide} style={face} />
        </AvatarArea>
        <Lines>
          <TaskNameRow task={task} />
          {career ? <Career numberOfLines={1}>{career}</Career> : null}
          <Relation relation={relation} />
        </Lines>
      </Top>
      <RequestNote intent_msg={intentMessage} riskText={riskText} gift_id={task.gift_id} onPress={onNotePress} />
      {highlightOperateActions ? <OperateRow isWide taskId={task.id} {...highlightOperateActions} /> : null}
    </Card>
  )
}

function Relation({ relation }: { relation?: RelationHighlight }) {
  if (!relation) return null
  // With no images the whole image row is dropped, and its right margin with it, so the text
  // starts at the left edge.
  const { images = [], imageType, text } = relation
  // Any other imageType, or none, is drawn as a logo.
  const isPeople = imageType === 'avatar'
  return (
    <RelationRow testID="network-v7-pending-relation-highlight">
      {images.length > 0 ? (
        <RelationImages>
          {images.map((uri, index) => {
            // People without a photo of their own have the same one.
            const key = `${index} ${uri}`
            // Faces overlap and logos do not. Three faces get the margins 0, -3, -3 and take 16 +
            // 13 + 13 = 42, where three logos take 48. The rising zIndex puts each later face over
            // the one before it.
            return isPeople ? (
              <RelationAvatar key={key} source={{ uri }} style={{ marginLeft: index > 0 ? -3 : 0, zIndex: index }} />
            ) : (
              <RelationLogo key={key} source={{ uri }} />
            )
          })}
        </RelationImages>
      ) : null}
      <RelationText numberOfLines={1}>{text}</RelationText>
    </RelationRow>
  )
}
