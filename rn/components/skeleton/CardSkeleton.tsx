import { CardSkeletonParts } from '@/components/skeleton/CardSkeletonParts'

interface Props {
  dataFetching?: boolean
  /** "card": it stands inside a small card. */
  type?: string
}

const { SkeletonWrapper, TopArea, ViewContainer, SkeletonItem, RoundShape } = CardSkeletonParts

/** The shape of a person's or a company's card. */
export function CardSkeleton({ dataFetching, type = '' }: Props) {
  if (!dataFetching) return null
  return (
    <SkeletonWrapper type={type}>
      <TopArea>
        <ViewContainer>
          <SkeletonItem width={147} marginBottom={28} />
          <SkeletonItem width={147} />
        </ViewContainer>
        <RoundShape />
      </TopArea>
      <SkeletonItem />
      <SkeletonItem />
      <SkeletonItem marginBottom={26} />
    </SkeletonWrapper>
  )
}
