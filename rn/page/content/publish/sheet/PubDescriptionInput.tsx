/*
 * Shows a labelled multi-line text field with a running character count in its lower right corner.
 * The text belongs to the parent: each edit goes out through onChange and stays in the field once
 * it comes back as value.
 */
import { TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  value: string
  onChange: (text: string) => void
  /** A longer text is marked, not cut. */
  maxLength?: number
  placeholder?: string
}

/**
 * Only the typed count is wrapped in Length, so the slash and the limit keep Counter's grey when
 * the count turns red.
 */
const { Heading, Box, Input, Counter, Length } = makeParts((tokens, isDark) => ({
  Heading: text({
    marginBottom: px2dpBy393(8),
    fontSize: px2dpBy393(16),
    fontWeight: 'bold',
    color: tokens['common-primary'],
  }),
  Box: view({
    height: px2dpBy393(96),
    paddingTop: px2dpBy393(8),
    paddingHorizontal: px2dpBy393(12),
    paddingBottom: px2dpBy393(12),
    borderRadius: px2dpBy393(8),
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Input: part(TextInput, {
    flex: 1,
    // The counter's line stays free.
    marginBottom: px2dpBy393(12),
    padding: 0,
    fontSize: px2dpBy393(14),
    textAlignVertical: 'top',
    color: tokens['common-primary'],
  }),
  Counter: text({
    position: 'absolute',
    right: px2dpBy393(8),
    bottom: px2dpBy393(8),
    fontSize: 12,
    textAlign: 'right',
    color: '#999999',
  }),
  Length: text({ fontSize: 12, color: isDark ? tokens['common-tertiary'] : '#AFB1BC' }, { over: { color: '#FF0000' } }),
}))

/** What a post can say beside its title, if its author likes. */
export function PubDescriptionInput({ value, onChange, maxLength = 25, placeholder = '请输入' }: Props) {
  // The placeholder's colour is a prop of TextInput and not a style, so the theme is read here as
  // well. With the usual limit a text of 25 is still unmarked and one of 26 is red; length counts
  // UTF-16 units, so one emoji can count as two or more.
  const { tokens, isDark } = useTheme()
  return (
    <>
      <Heading>添加描述（可选）</Heading>
      <Box>
        <Input
          multiline
          value={value}
          onChangeText={onChange}
          placeholder={placeholder}
          placeholderTextColor={isDark ? tokens['common-tertiary'] : '#AFB1BC'}
          accessibilityLabel="描述"
        />
        <Counter>
          <Length over={value.length > maxLength}>{value.length}</Length>/{maxLength}
        </Counter>
      </Box>
    </>
  )
}
