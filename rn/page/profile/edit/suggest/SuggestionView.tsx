/*
 * Lays out the page for typing a name: a title bar with a way out and a save button, a rounded
 * field, and below it whatever the caller passes as children. The text belongs to the caller, so
 * each change goes up through onChangeText and comes back as `text`. The only thing done here on
 * its own is to focus the field a moment after opening.
 */
import { type ReactNode, useEffect, useRef } from 'react'
import { TextInput, type TextInputProps } from 'react-native'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { ImageIcon } from '@/components/bar/ImageIcon'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { IconPicture } from '@/components/icon/IconPicture'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { part, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends Pick<TextInputProps, 'placeholder' | 'maxLength' | 'onSubmitEditing'> {
  /**
   * It also labels the field for accessibility, and the tests find the field by it.
   */
  title: string
  /** The page goes back, it is not closed. */
  isStep: boolean
  rightText?: string
  text: string
  onChangeText: (text: string) => void
  onSave: () => void
  onCancel: () => void
  /** What was found. */
  children: ReactNode
}

/**
 * The clear button's right margin of -20 cancels the field's padding of 20, so its touch area of
 * 44 reaches the rounded edge.
 */
const { SearchView, Input, Clear } = makeParts((tokens, isDark) => ({
  SearchView: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginTop: 16,
    marginHorizontal: 16,
    marginBottom: 4,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F2F4F8',
  }),
  Input: part(TextInput, {
    flex: 1,
    height: 40,
    padding: 0,
    fontSize: 15,
    textAlign: 'left',
    color: isDark ? tokens['common-primary'] : '#333333',
  }),
  Clear: touchable({ alignItems: 'center', justifyContent: 'center', width: 44, height: 40, marginRight: -20 }),
}))

/** Opened at once, the keyboard would disturb the page's way in. */
const untilOpened = 500

/** A field to type a name into, over the names that the server suggests. */
export function SuggestionView({ title, isStep, rightText, text, onSave, onCancel, children, ...input }: Props) {
  const { tokens, isDark } = useTheme()
  const field = useRef<TextInput>(null)
  useEffect(() => {
    // The timer is cleared on unmount, so a page left within the half second does not try to take
    // the focus.
    const timer = setTimeout(() => field.current?.focus(), untilOpened)
    return () => clearTimeout(timer)
  }, [])

  const icon = isStep ? DefaultIcons.back : DefaultIcons.close
  // `input` holds the remaining props, onChangeText among them. `value` follows the spread, so the
  // field shows the caller's text whatever was passed. Clearing calls the same onChangeText as
  // typing, with '', and so the caller treats it as any other change.
  return (
    <Page
      wrapperStyle={{ backgroundColor: tokens['bg-card'] }}
      CustomTitleBar={
        <TitleBar
          title={title}
          style={{ backgroundColor: tokens['bg-page'] }}
          leftComponent={<ImageIcon source={icon} label={isStep ? '返回' : '关闭'} onPress={onCancel} />}
          rightComponent={<RightButton onPress={onSave}>{rightText}</RightButton>}
        />
      }
    >
      <SearchView>
        <Input
          ref={field}
          accessibilityLabel={title}
          returnKeyType="done"
          placeholderTextColor={isDark ? tokens['common-tertiary'] : '#999999'}
          {...input}
          value={text}
        />
        {text ? (
          <Clear accessibilityLabel="清空" onPress={() => input.onChangeText('')}>
            <IconPicture kind="close" size={10} color={tokens['common-tertiary']} />
          </Clear>
        ) : null}
      </SearchView>
      {children}
    </Page>
  )
}
