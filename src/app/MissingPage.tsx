export function MissingPage() {
  return <main className="missing-page">找不到页面</main>;
}
