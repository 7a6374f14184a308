import { type ComponentProps, Fragment, type ReactNode, useEffect, useRef, useState } from 'react'
import { Image, TextInput } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import { useTheme } from '@/components/theme/useTheme'
import { KTUserIdentityType } from '@/core/member/identityTypes'
import { getResourceUri } from '@/core/share/getResourceUri'
import { nameWith } from '@/core/util/nameWith'
import { useTapOnce } from '@/core/util/useTapOnce'
import { IdentityMap } from '@/page/profile/register/stepTexts'
import otherAvatar from '@/resource/kit/people/otherAvatar.png'
import photo from '@/resource/kit/people/photo.png'
import addAvatar from '@/resource/profile/register/addAvatar.png'
import female from '@/resource/profile/register/female.png'
import male from '@/resource/profile/register/male.png'

const hintColor = '#B7BDD2'

const parts = makeParts((tokens, isDark) => {
  const ink = isDark ? tokens['common-primary'] : '#222222'
  const hint = isDark ? tokens['common-tertiary'] : hintColor
  return {
    Row: touchable({ flexDirection: 'row', alignItems: 'center', height: 64 }),
    Value: text({ flex: 1, fontSize: 16, color: hint }, { filled: { color: ink }, missing: { color: '#FF4D3C' } }),
    Hint: text({ flex: 1, fontSize: 18, color: hint }),
    Room: view({ flex: 1 }),
    Name: part(TextInput, { height: 64, padding: 0, fontSize: 18, color: ink }),

    Genders: view({ flexDirection: 'row', alignItems: 'center', height: 64 }),
    Gender: touchable({
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      height: 64,
    }),
    GenderText: text({ fontSize: 18 }),
    Bar: view({ width: 1, height: 16, backgroundColor: tokens['common-border'] }),

    Cards: view({ flexDirection: 'row', gap: 12 }),
    Card: touchable(
      {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: 8,
        height: 116,
        borderWidth: 1,
        borderRadius: 8,
        borderColor: tokens['common-border'],
      },
      { chosen: { borderColor: '#0052FF' } },
    ),
    CardName: text(
      { fontSize: 18, color: isDark ? tokens['common-primary'] : '#15161F' },
      { chosen: { fontSize: 20, color: isDark ? tokens['common-link'] : '#0052FF' } },
    ),
    Check: view({ position: 'absolute', top: 8, right: 8 }),

    Person: touchable({ flexDirection: 'row', alignItems: 'center', gap: 14 }),
    Face: view({}),
    Badge: image({ position: 'absolute', right: 0, bottom: 0, ...square(20) }),
    Company: text({ fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: tokens['common-primary'] }),
    Position: text({ fontSize: 17, lineHeight: 24, color: tokens['common-secondary'] }),
  }
})
const { Row, Value, Hint, Room, Name, Genders, Gender, GenderText, Bar } = parts
const { Cards, Card, CardName, Check, Person, Face, Badge, Company, Position } = parts

interface CellProps {
  value?: string | null
  placeholder?: string
  /** What is empty is marked. */
  redCheck?: boolean
  noArrow?: boolean
  onPress?: () => void
}

function Cell({ value, placeholder = '请输入', redCheck, onPress, arrow }: CellProps & { arrow: ReactNode }) {
  const press = useTapOnce(() => onPress?.())
  return (
    <Row activeOpacity={0.6} accessibilityLabel={nameWith(placeholder, value ?? '')} onPress={press}>
      <Value numberOfLines={1} filled={Boolean(value)} missing={redCheck && !value}>
        {value || placeholder}
      </Value>
      {arrow}
    </Row>
  )
}

/** Of what is not filled in or chosen yet. */
function useHintColor() {
  const { tokens, isDark } = useTheme()
  return isDark ? tokens['common-tertiary'] : hintColor
}

const SmallArrow = () => <IconPicture kind="right" width={8.5} height={15} color={useHintColor()} />
const Arrow = () => <IconPicture kind="right" size={12} color={useHintColor()} />

/** A row whose value is chosen elsewhere. */
export const GrayFormCell = ({ noArrow, ...cell }: CellProps) => (
  <Cell {...cell} arrow={noArrow ? null : <SmallArrow />} />
)

export const ItemCell = ({ noArrow, ...cell }: CellProps) => <Cell {...cell} arrow={noArrow ? null : <Arrow />} />

interface Pictured {
  avatar?: string
  /** Above 0 once there is a photo. */
  figure?: number
}

export function AvatarFormCell({
  avatar,
  figure,
  placeholder = '请选择',
  onPress,
}: Pictured & Pick<CellProps, 'placeholder' | 'onPress'>) {
  const press = useTapOnce(() => onPress?.())
  return (
    <Row activeOpacity={0.6} accessibilityLabel={placeholder} onPress={press}>
      {avatar && figure ? (
        <Room>
          <Avatar shape="round" uri={avatar} size={35} />
        </Room>
      ) : (
        <Hint>{placeholder}</Hint>
      )}
      <SmallArrow />
    </Row>
  )
}

interface NameProps extends Pick<ComponentProps<typeof TextInput>, 'placeholder' | 'onFocus' | 'onBlur'> {
  realname?: string
  /** The field takes the focus by itself. */
  autoShowKeyboard?: boolean
  onChangeText: (name: string) => void
}

const focusDelay = 500

export function GrayNameInputCell({ realname = '', autoShowKeyboard, onChangeText, ...input }: NameProps) {
  const field = useRef<TextInput>(null)
  const placeholderColor = useHintColor()
  // The record has the name without blanks around it; one that is being typed between two words stays in the field.
  const [typed, type] = useState(realname)
  useEffect(() => {
    if (!autoShowKeyboard) return
    const timer = setTimeout(() => field.current?.focus(), focusDelay)
    return () => clearTimeout(timer)
  }, [autoShowKeyboard])
  return (
    <Name
      ref={field}
      accessibilityLabel={input.placeholder}
      placeholderTextColor={placeholderColor}
      underlineColorAndroid="transparent"
      maxLength={20}
      {...input}
      value={typed.trim() === realname ? typed : realname}
      onChangeText={name => {
        type(name)
        onChangeText(name)
      }}
    />
  )
}

const genders = [
  { gender: 1, label: '男', icon: male, color: '#3375FF' },
  { gender: 2, label: '女', icon: female, color: '#FF5B95' },
]

export function GrayGenderCell({ gender: chosen, onPress }: { gender?: number; onPress: (gender: number) => void }) {
  const otherColor = useHintColor()
  return (
    <Genders accessibilityRole="radiogroup">
      {genders.map(({ gender, label, icon, color }, at) => {
        const isChosen = gender === chosen
        const tint = isChosen ? color : otherColor
        return (
          <Fragment key={gender}>
            {at > 0 ? <Bar /> : null}
            <Gender
              activeOpacity={0.6}
              accessibilityRole="radio"
              aria-checked={isChosen}
              accessibilityLabel={label}
              onPress={() => onPress(gender)}
            >
              <Image source={icon} tintColor={tint} style={square(15)} />
              <GenderText style={{ color: tint }}>{label}</GenderText>
            </Gender>
          </Fragment>
        )
      })}
    </Genders>
  )
}

const { InService, Worker, Student } = KTUserIdentityType

const kinds = [
  { kind: Worker, name: '职场人', picture: IdentityMap.working },
  { kind: Student, name: '学生', picture: IdentityMap.student },
]

type Kind = typeof Worker | typeof Student

export const IdentityCell = ({ identityType, onPress }: { identityType: number; onPress: (kind: Kind) => void }) => (
  <Cards accessibilityRole="radiogroup">
    {kinds.map(({ kind, name, picture }) => {
      const isChosen = kind === (identityType === InService ? Worker : identityType)
      return (
        <Card
          key={kind}
          activeOpacity={0.8}
          accessibilityRole="radio"
          aria-checked={isChosen}
          accessibilityLabel={name}
          chosen={isChosen}
          onPress={() => onPress(kind)}
        >
          <Image source={isChosen ? picture.actived : picture.default} style={square(48)} />
          <CardName chosen={isChosen}>{name}</CardName>
          {isChosen ? (
            <Check>
              <IconPicture kind="tick" size={16} color="#0052FF" />
            </Check>
          ) : null}
        </Card>
      )
    })}
  </Cards>
)

interface HeaderProps extends Pictured {
  company?: string | null
  position?: string | null
  /** The newcomer has said what he is on cards. */
  identityStyle?: boolean
  onPress: () => void
}

const photoPlace = getResourceUri({ url: photo })
const otherPlace = getResourceUri({ url: otherAvatar })

/** Who the newcomer is so far. A tap changes the picture. */
export function RegisterPage4Header({ avatar, figure, company, position, identityStyle, onPress }: HeaderProps) {
  const press = useTapOnce(() => onPress())
  const hasPhoto = Boolean(avatar && figure)
  return (
    <Person activeOpacity={0.8} accessibilityLabel={`头像 ${company ?? ''} ${position ?? ''}`.trim()} onPress={press}>
      <Face>
        <Avatar shape="round" uri={hasPhoto ? avatar : identityStyle ? otherPlace : photoPlace} size={70} />
        {identityStyle && !hasPhoto ? <Badge source={addAvatar} /> : null}
      </Face>
      <Room>
        <Company numberOfLines={1}>{company}</Company>
        <Position numberOfLines={1}>{position}</Position>
      </Room>
    </Person>
  )
}
