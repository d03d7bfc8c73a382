/** Shown when the phone's own storage or package information can't be read; it stands without anything that start-up makes. */
export function StartFailed() {
  return (
    <main className="start-failed">
      <h1>启动失败</h1>
      <p>无法读取本机数据，请重试</p>
      <button type="button" onClick={() => location.reload()}>
        重新启动
      </button>
    </main>
  );
}
