/** What the wizard gives each of its pages. */
export interface StepProps {
  /** On to the next page. Counts once, and only while this page is the one shown. */
  navigateNext: () => void;
}
