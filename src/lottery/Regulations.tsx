/** The lottery's questions and rules. */
export const Regulations = () => (
  <>
    <h2>Pytania i zasady</h2>
    <div class="rich-text">
      <h3>Czy biorę udział w losowaniu przez aplikację?</h3>
      <p>Nie. Aplikacja tylko informuje o loterii: nie wysyła zgłoszeń i nie zapisuje losów.</p>
      <h3>Dlaczego widzę losy i wyniki?</h3>
      <p>To przykłady, takie same dla wszystkich. Nie oznaczają wygranej.</p>
      <h3>Gdzie znajdę terminy i nagrody?</h3>
      <p>W regulaminie loterii. Tylko on jest wiążący.</p>
    </div>
  </>
);
