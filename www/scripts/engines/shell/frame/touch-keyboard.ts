/** iOS lays its keyboard over the page. The style sheet keeps dialogs in what stays in sight. */
export function followKeyboard(): void {
  const seen = visualViewport
  const follow = () => {
    // Of a page that the user has enlarged a part is out of sight by his own wish.
    if (!seen || seen.scale > 1.01) return
    const { style } = document.documentElement
    style.setProperty('--seen-top', `${seen.offsetTop}px`)
    style.setProperty('--seen-bottom', `${Math.max(0, innerHeight - seen.height - seen.offsetTop)}px`)
  }
  seen?.addEventListener('resize', follow)
  seen?.addEventListener('scroll', follow)
}
