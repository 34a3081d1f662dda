/** Recommends a newer version of the app. It speaks Polish only. */
export function OutendentApplicationWarning() {
  return (
    <>
      <h2 class="warning-header" lang="pl">
        Dostępna jest nowa wersja aplikacji
      </h2>
      <p lang="pl">Zaktualizuj aplikację, aby korzystać z najnowszych funkcji i ofert.</p>
    </>
  );
}
