import { splitParagraphsAndBullets } from '@/styles/fragment/splitParagraphsAndBullets'

/** The lines of a job's text in their order, all bullets alike. */
export const paragraphsOf = (text = '') =>
  text.split('\n').flatMap(line => {
    const { paragraphs, bullets } = splitParagraphsAndBullets(line)
    return [...paragraphs, ...bullets.map(item => `• ${item}`)]
  })
