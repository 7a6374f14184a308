import { Text as InnerText } from 'react-native'
import { InputRow, type InputRowProps } from '@/components/input/InputRow'
import { useTheme } from '@/components/theme/useTheme'

interface Props extends InputRowProps {
  firstText?: string
  secondText?: string
  /** The row asks for both parts: `secondHint` stands for the second one until it is there. */
  hasSecondText?: boolean
  secondHint?: string
}

const separator = ' · '

/** A row of a form with an answer of two parts, such as a school and a subject. */
export function TwoPartText({ firstText = '', secondText = '', hasSecondText, secondHint, ...row }: Props) {
  const { tokens, isDark } = useTheme()
  const color = secondText ? (isDark ? tokens['common-primary'] : '#333333') : '#FF4D3C'
  return (
    <InputRow
      {...row}
      value={[firstText, secondText].filter(Boolean).join(separator)}
      customText={
        hasSecondText && firstText ? (
          <>
            {firstText + separator}
            <InnerText style={{ color }}>{secondText || secondHint}</InnerText>
          </>
        ) : (
          firstText
        )
      }
    />
  )
}
