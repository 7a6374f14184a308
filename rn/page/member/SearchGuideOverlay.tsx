interface Props {
  /** The addresses of its pictures. */
  pictures: readonly string[]
  onClose: () => void
}

/** Shows a new member how people are searched for. */
export const SearchGuideOverlay = (_props: Props) => null
